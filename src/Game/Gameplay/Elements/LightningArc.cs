/*
 * Draws one strike for 0.3 seconds and then hands itself to the onOver callback. Show stores the
 * two balls and draws at once, and OnLateUpdate redraws as the balls move.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Elements;

/// <summary>One strike: a ring around the struck ball, and a bolt from the previous ball if there is one.</summary>
sealed class LightningArc : Component
{
    const float Seconds = 0.3f;
    const float FlickersASecond = 24;

    [Given]
    public Image Bolt = null!;

    [Given]
    public Image Ring = null!;

    Action<LightningArc> onOver = null!;
    BallReference? from;
    BallReference to = null!;
    Vector3 start;
    float age;

    public void Show(BallReference? from, Vector3 fromPosition, BallReference to, Action<LightningArc> onOver)
    {
        this.from = from;
        this.to = to;
        this.onOver = onOver;
        start = fromPosition;
        age = 0;
        Bolt.IsEnabled = from is not null;
        Draw();
    }

    protected override void OnLateUpdate()
    {
        age += Time.Delta;
        if (age < Seconds)
            Draw();
        else
            onOver(this);
    }

    void Draw()
    {
        // Once a ball has left the field, its end of the strike stays at the last known position.
        if (from is { IsOnField: true })
            start = from.Centre;
        if (to.IsOnField)
        {
            Ring.Transform.Position = to.Centre;
            Ring.Transform.LocalScale = new(to.Diameter);
        }

        // The ring's position is the bolt's far end, so the ring must be placed first.
        var way = Ring.Transform.Position - start;
        Bolt.Transform.Position = start + way / 2;
        Bolt.Transform.LocalAngle = way.XY.Angle;
        Bolt.Transform.LocalScale = new(way.Length(), Mathf.Lerp(1.25f, 0.25f, age / Seconds), 1);
        // The flips repeat every four steps. At 0.1 seconds the step is 2, which flips only
        // Bolt.FlipX and Ring.FlipY.
        int flicker = (int)(age * FlickersASecond);
        Bolt.FlipY = Ring.FlipX = flicker % 2 == 1;
        Bolt.FlipX = Ring.FlipY = flicker / 2 % 2 == 1;
        // Full alpha lasts until 0.15 seconds, then falls to 0.5 at 0.225 and 0 at 0.3.
        Ring.Alpha = Mathf.InverseLerp(Seconds, Seconds / 2, age);
        Bolt.Alpha = Ring.Alpha;
    }
}
