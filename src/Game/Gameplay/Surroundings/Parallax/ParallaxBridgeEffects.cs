namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>Something that runs along the planks of the bridge.</summary>
public abstract class ParallaxBridgeEffect : Component
{
    protected const float DelayBetween = 0.05f;

    /// <summary>From left to right.</summary>
    public Animator[] Planks = [];

    /// <summary>Triggers the planks two by two.</summary>
    protected IEnumerator<Wait> Wave(string trigger, bool repeats)
    {
        do
        {
            foreach (var (index, plank) in Planks.Index())
            {
                plank.Trigger(trigger);
                if (index % 2 == 1)
                    yield return Wait.Seconds(DelayBetween);
            }
        } while (repeats && Planks.Length > 1);
    }
}

/// <summary>The plank under a landing ball dips, then those on either side.</summary>
public sealed class ParallaxBridgeHitEffectController : ParallaxBridgeEffect
{
    internal const string Hit = "Hit";

    internal void TryPlayHitAtPosition(Vector3 position) => PlayHitEffect(GetClosestPlankToPosition(position.X));

    /// <summary>-1 without planks.</summary>
    internal int GetClosestPlankToPosition(float posX) =>
        Array.IndexOf(Planks, Planks.MinBy(plank => Math.Abs(plank.Transform.Position.X - posX)));

    internal void PlayHitEffect(int plankIndex)
    {
        if (plankIndex < 0)
            return;
        PlayHitOnPlank(plankIndex, 0);
        if (plankIndex > 0)
            PlayHitOnPlank(plankIndex - 1, DelayBetween);
        if (plankIndex < Planks.Length - 1)
            PlayHitOnPlank(plankIndex + 1, plankIndex > 0 ? 2 * DelayBetween : DelayBetween);
    }

    internal void PlayHitOnPlank(int plankIndex, float delay) =>
        Tween.After(delay, () => Dip(Planks[plankIndex])).OnRealTime().TiedTo(Object);

    static void Dip(Animator plank)
    {
        if (!plank.IsIn(Hit))
            plank.Trigger(Hit);
    }
}

/// <summary>Light runs along the planks for as long as they are being explained.</summary>
public sealed class ParallaxBridgeHighlightEffectController : ParallaxBridgeEffect
{
    internal const string Highlight = "Highlight";

    internal void StartHighlight()
    {
        StopHighlight();
        Start(Wave(Highlight, repeats: true));
    }

    internal void StopHighlight() => StopAll();
}

/// <summary>Light runs along the planks once when a revive has mended them.</summary>
public sealed class ParallaxBridgeReviveEffectController : ParallaxBridgeEffect
{
    internal const string Revive = "Revive";

    [Given]
    public Particles HealFx = null!;

    internal void PlayRevive()
    {
        HealFx.Play();
        StopAll();
        Start(Wave(Revive, repeats: false));
    }
}
