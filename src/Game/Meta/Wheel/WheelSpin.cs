namespace Tumbrix.Meta.Wheel;

/// <summary>Computes the wheel's angle during one spin. The wheel brakes, turns a little too far and swings back to its target.</summary>
sealed class WheelSpin
{
    const float SpinSpeed = 400;
    const float MinSpinSpeed = 40;
    const float Deceleration = 100;
    const int SpinRounds = 7;

    /// <summary>Unless the player skips the spin, the wheel begins to brake this many laps before its last lap.</summary>
    const int FinalRounds = 2;
    const float Lap = 360;

    readonly float itemDegree;
    Phase phase = Phase.Free;
    int spinCounter;
    float speed = SpinSpeed;

    public WheelSpin(int selectedItem, int itemsCount)
    {
        itemDegree = Lap / itemsCount;
        FinalRotation = itemDegree * selectedItem + itemDegree / 2 - Lap;
    }

    enum Phase
    {
        Free,
        Final,
        Settling,
        Over,
    }

    /// <summary>The angle at which the middle of the chosen slot is at the top.</summary>
    public float FinalRotation { get; }
    public float Rotation { get; private set; }
    public bool IsSpinning => phase != Phase.Over;
    public bool IsSettling => phase == Phase.Settling;
    bool CanSkip => phase == Phase.Free;

    /// <summary>How far the last knob has passed the top, as a share of a sector.</summary>
    public float PastKnob => -(Rotation % itemDegree) / itemDegree;

    /// <summary>Jumps ahead to the last half turn.</summary>
    public void Skip()
    {
        if (!CanSkip)
            return;
        bool isInLapBefore = FinalRotation > -Lap / 2;
        phase = Phase.Final;
        spinCounter = isInLapBefore ? SpinRounds - 1 : SpinRounds;
        Rotation = FinalRotation + (isInLapBefore ? -Lap / 2 : Lap / 2);
    }

    public void Advance(float seconds)
    {
        if (phase == Phase.Free)
            RunFreely(seconds);
        else if (phase == Phase.Final)
            Brake(seconds);
        else if (phase == Phase.Settling)
            Settle(seconds);
    }

    void RunFreely(float seconds)
    {
        Rotation -= SpinSpeed * seconds;
        if (!CountLap() || spinCounter < SpinRounds - FinalRounds)
            return;
        phase = Phase.Final;
        Rotation = 0;
    }

    void Brake(float seconds)
    {
        float distance = FinalRounds * Lap - FinalRotation;
        float travelled = (spinCounter - SpinRounds + FinalRounds) * Lap - Rotation;
        speed = float.Lerp(SpinSpeed, MinSpinSpeed, travelled / distance);
        Rotation -= speed * seconds;
        if (spinCounter < SpinRounds)
            CountLap();
        else if (Rotation <= FinalRotation)
            phase = Phase.Settling;
    }

    void Settle(float seconds)
    {
        speed -= Deceleration * seconds;
        Rotation -= speed * seconds;
        if (speed >= 0 || Rotation <= FinalRotation)
            return;
        Rotation = FinalRotation;
        phase = Phase.Over;
    }

    bool CountLap()
    {
        if (Rotation > -Lap)
            return false;
        Rotation += Lap;
        spinCounter++;
        return true;
    }
}
