namespace Tumbrix.Gameplay.Performance;

/// <summary>The frame rate over the last 120 frames.</summary>
sealed class FpsCounter
{
    const int Window = 120;

    readonly Queue<float> frameDeltas = new(Window + 1);

    /// <summary>Whether a whole window of frames has been counted.</summary>
    public bool IsReady { get; private set; }
    public float CurrentFps => frameDeltas.Count / frameDeltas.Sum();

    public void Update(float deltaTime)
    {
        frameDeltas.Enqueue(deltaTime);
        IsReady |= frameDeltas.Count > Window;
        if (IsReady)
            frameDeltas.Dequeue();
    }

    public void Reset()
    {
        frameDeltas.Clear();
        IsReady = false;
    }
}
