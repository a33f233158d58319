/*
 * Moves planks in a short wave when one is pressed. OnUpdate finds the pressed plank and StartWave
 * starts a Swing routine for it and for its neighbours. Each routine waits for its start time,
 * then takes its height from OffsetAt and its material from MaterialAt frame by frame, and finally
 * restores both. The list of swings blocks a new wave until the last routine has ended.
 */
namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>A pressed plank and its two neighbours dip, spring up and settle, changing their look on the way.</summary>
[Unused("no bridge has one")]
sealed class BridgeHealingWave : Component
{
    /// <summary>The planks from left to right, each with a <see cref="PickArea"/>.</summary>
    public List<Renderer> Planks = [];
    /// <summary>
    /// Shown one after another from the start of a swing, each for its own seconds; after the last,
    /// the plank's own material returns.
    /// </summary>
    public (Material Material, float Seconds)[] DamageMaterials = [];
    public float DelayBetweenPlanks = 0.05f;
    public float MaxHeightOffset = 0.5f;
    public float MaxDepthOffset = 0.3f;
    public float FallTime = 0.3f;
    public float RiseTime = 0.4f;
    public float ReturnTime = 0.3f;

    /// <summary>How much less the neighbours move than the pressed plank. With 0, all move alike.</summary>
    public float AmplitudeDecayPerPlank = 0.3f;
    public float MinAmplitudeMultiplier = 0.1f;

    readonly List<Routine> swings = [];

    /// <summary>Has no effect while another wave runs.</summary>
    public void StartWave(int index)
    {
        swings.RemoveAll(swing => !swing.IsRunning);
        if (swings.Count > 0 || index < 0 || index >= Planks.Count)
            return;
        // The pressed plank comes first, which gives it no delay. At either end of the bridge the
        // missing neighbour is left out.
        foreach (int plank in new[] { index, index - 1, index + 1 }.Where(plank => plank >= 0 && plank < Planks.Count))
        {
            // With a decay of 0.3 the neighbours move by 0.7 of the full height; a decay of 0.95
            // would give the minimum of 0.1.
            float amplitude = Math.Max(MinAmplitudeMultiplier, 1 - AmplitudeDecayPerPlank * Math.Abs(plank - index));
            // The count of swings started so far sets the delay: 0, 0.05 and 0.1 s by default.
            swings.Add(Start(Swing(Planks[plank], Time.Now + DelayBetweenPlanks * swings.Count, amplitude)));
        }
    }

    protected override void OnUpdate()
    {
        // If the pressed object isn't a plank, the index is -1 and StartWave ignores it.
        if (Input.WentDown && PickArea.At(Input.Position) is { } pressed)
            StartWave(Planks.FindIndex(plank => plank.Object == pressed.Object));
    }

    IEnumerator<Wait> Swing(Renderer plank, double start, float amplitude)
    {
        // Read before the plank moves. Overlapping waves would take a position in mid-swing for
        // the resting place.
        var rest = plank.Transform.LocalPosition;
        var ownMaterial = plank.Material;
        yield return Wait.Until(() => Time.Now >= start);
        for (float time; (time = (float)(Time.Now - start)) < FallTime + RiseTime + ReturnTime; )
        {
            plank.Transform.LocalPosition = rest + Vector3.UnitY * OffsetAt(time) * amplitude;
            plank.Material = MaterialAt(time) ?? ownMaterial;
            yield return Wait.Frame;
        }
        plank.Transform.LocalPosition = rest;
        plank.Material = ownMaterial;
    }

    /// <summary>
    /// With the default times and heights, 0.15 s gives -0.15, 0.5 s gives 0.1 and 0.85 s gives
    /// 0.25.
    /// </summary>
    float OffsetAt(float time) =>
        time < FallTime ? Mathf.Lerp(0, -MaxDepthOffset, time / FallTime)
        : time < FallTime + RiseTime ? Mathf.Lerp(-MaxDepthOffset, MaxHeightOffset, (time - FallTime) / RiseTime)
        : Mathf.Lerp(MaxHeightOffset, 0, (time - FallTime - RiseTime) / ReturnTime);

    Material? MaterialAt(float time)
    {
        foreach (var (material, seconds) in DamageMaterials)
        {
            // Time is used up step by step: with steps of 0.2 and 0.3 s, a time of 0.25 leaves
            // 0.05 after the first and falls in the second.
            if ((time -= seconds) < 0)
                return material;
        }
        return null;
    }
}
