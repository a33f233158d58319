namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>An effect on the planks of the bridge.</summary>
abstract class ParallaxBridgeEffect : Component
{
    protected const float DelayBetween = 0.05f;

    /// <summary>The planks, from left to right.</summary>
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

/// <summary>The plank under a landing ball dips, and then its neighbours do.</summary>
sealed class ParallaxBridgeHitEffectController : ParallaxBridgeEffect
{
    public const string Hit = "Hit";

    public void TryPlayHitAtPosition(Vector3 position) => PlayHitEffect(GetClosestPlankToPosition(position.X));

    /// <summary>The index of the plank nearest to a position; -1 without planks.</summary>
    public int GetClosestPlankToPosition(float posX) =>
        Array.IndexOf(Planks, Planks.MinBy(plank => Math.Abs(plank.Transform.Position.X - posX)));

    public void PlayHitEffect(int plankIndex)
    {
        if (plankIndex < 0)
            return;
        PlayHitOnPlank(plankIndex, 0);
        if (plankIndex > 0)
            PlayHitOnPlank(plankIndex - 1, DelayBetween);
        if (plankIndex < Planks.Length - 1)
            PlayHitOnPlank(plankIndex + 1, plankIndex > 0 ? 2 * DelayBetween : DelayBetween);
    }

    public void PlayHitOnPlank(int plankIndex, float delay) =>
        Tween.After(delay, () => Dip(Planks[plankIndex])).OnRealTime().TiedTo(Object);

    static void Dip(Animator plank)
    {
        if (!plank.IsIn(Hit))
            plank.Trigger(Hit);
    }
}

/// <summary>Light runs along the planks while the tutorial explains the bridge.</summary>
sealed class ParallaxBridgeHighlightEffectController : ParallaxBridgeEffect
{
    public const string Highlight = "Highlight";

    public void StartHighlight()
    {
        StopHighlight();
        Start(Wave(Highlight, repeats: true));
    }

    public void StopHighlight() => StopAll();
}

/// <summary>After a revive has mended the planks, light runs along them once.</summary>
sealed class ParallaxBridgeReviveEffectController : ParallaxBridgeEffect
{
    public const string Revive = "Revive";

    [Given]
    public Particles HealFx = null!;

    public void PlayRevive()
    {
        HealFx.Play();
        StopAll();
        Start(Wave(Revive, repeats: false));
    }
}
