/*
 * Builds a looping tween in real time whenever the object is enabled: it waits, then moves the
 * shine material's Location from 0 to 1. Disabling rewinds and kills it, and without an image
 * nothing starts.
 */
namespace Tumbrix.Ui.Shared.Decorations;

/// <summary>Sweeps a gleam over the image on its object, again and again.</summary>
public sealed class ShineAnimationUI : Component
{
    const string Location = "Location";

    public float MinDelay = 0.5f;
    public float MaxDelay = 1;
    public float Duration = 0.5f;
    public int LoopCount = Tween.Forever;

    Tween sweep;

    protected override void OnEnable()
    {
        if (Object.Get<Image>() is not { } image)
            return;
        image.Material = Material.Shine;
        image.Set(Location, 0);
        // The delay is drawn once per enabling, so every loop waits equally long.
        sweep = Tween
            .Sequence()
            .AppendInterval(Rng.Look.Range(MinDelay, MaxDelay))
            .Append(Tween.Value(0, 1, Duration, at => image.Set(Location, at)))
            .Loops(LoopCount)
            .OnRealTime();
    }

    protected override void OnDisable()
    {
        sweep.Rewind();
        sweep.Kill();
    }
}
