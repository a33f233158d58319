using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>Lets the plank bridge fall in waves: the first piece of every group, then the second, and so on.</summary>
sealed class ParallaxBridgeDestroyEffectController : Component
{
    const float MaxPushSpeed = 2;
    const float MaxSpin = 200;
    const float MaxDelayBetween = 0.06f;

    /// <summary>The pieces of each group, in the order in which they fall.</summary>
    public ParallaxBridgePart[][] PartGroups = [];

    /// <summary>The effects along the bridge. They are played as the pieces next to them fall.</summary>
    public Particles[] DestroyEffects = [];

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    Routine? destructionRoutine;

    IEnumerable<ParallaxBridgePart> AllParts => PartGroups.SelectMany(group => group);

    public ParallaxBridgePart? GetClosestPartToPosition(float posX) => AllParts.MinBy(part => Math.Abs(part.Transform.Position.X - posX));

    /// <param name="onCanonFall">Called when the piece under the cannon falls.</param>
    public void PlayDestruction(Action? onCanonFall, Action? onFinish)
    {
        destructionRoutine?.Stop();
        destructionRoutine = Start(
            Collapse(GetClosestPartToPosition(cannonManager.GetMainCannon()?.Transform.Position.X ?? 0), onCanonFall, onFinish)
        );
    }

    public void Restore()
    {
        destructionRoutine?.Stop();
        foreach (var part in AllParts)
            part.Restore();
    }

    static void PlayDestructionOnPart(ParallaxBridgePart part) =>
        part.Fall(Vector2.Abs(Rng.Look.InCircle()) * MaxPushSpeed, Rng.Look.Range(-MaxSpin, MaxSpin));

    IEnumerator<Wait> Collapse(ParallaxBridgePart? underCannon, Action? onCanonFall, Action? onFinish)
    {
        var effects = DestroyEffects.ToLookup(effect => GetClosestPartToPosition(effect.Transform.Position.X));
        audioManager.PlaySound("BridgeCollapse");
        yield return Wait.EndOfFrame;
        for (int wave = 0; PartGroups.Any(group => wave < group.Length); wave++)
        {
            foreach (var part in PartGroups.Where(group => wave < group.Length && group[wave].IsDestructible).Select(group => group[wave]))
            {
                PlayDestructionOnPart(part);
                effects[part].FirstOrDefault()?.Play();
                if (part == underCannon)
                    onCanonFall?.Invoke();
            }
            yield return Wait.Seconds(Rng.Look.Range(0, MaxDelayBetween));
        }
        onFinish?.Invoke();
    }
}
