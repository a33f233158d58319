/*
 * Draws the bridge as a row of stones and plays its wear, blinking, highlight and collapse. Init
 * puts the stones back, and SetInitialHealth must follow before hits can wear them; Dispose
 * empties stonesHealth, after which wear no longer changes. DamageFloor orders the stones by
 * distance, spreads the hit and lets ShowWear turn each stone's health into its Soundness. These
 * figures serve the looks alone: FloorController decides when the bridge breaks, calls
 * DestroyFloor and gets its callbacks once the last stone has been let go.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Modes.Bridge.Looks;

/// <summary>The stone bridge over the lava. Each stone shows its own share of the health.</summary>
sealed class FloorView : FloorViewBase
{
    const float LeastShare = 0.25f;
    const float ShakeSeconds = 0.3f;
    const float ShakeStrength = 2.3f * 0.03f;
    const int CrumbsOfAHit = 5;

    /// <summary>How many crumbs fall each second from a stone that is nearly gone.</summary>
    const float CrumbsOfARuin = 1.5f;
    const int SinkingFrames = 6;
    const float DestroyDelay = 0.2f;
    const float BlinkAlpha = 0.15f;
    const float BlinkSeconds = 0.15f;

    /// <summary>The stones, from left to right.</summary>
    public FloorStone[] Stones = [];

    /// <summary>Bits that come loose and fall into the lava.</summary>
    [Given]
    public Particles Crumbs = null!;

    [Given]
    public Transform StonesParent = null!;

    [Given]
    public Image GlowSprite = null!;

    [Given]
    public FloorDestroyGlowView DestroyGlowView = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    /// <summary>
    /// One entry for each of Stones, in the same order, or empty while no level is running.
    /// </summary>
    float[] stonesHealth = [];
    float stoneInitialHealth;
    Tween shake;
    Tween blink;
    Sequence highlight;

    /// <summary>Spreads a hit over the stones, nearest first. On a worn bridge, the nearest stones take more of the hit.</summary>
    public static void Spread(float damage, Span<float> health, float initialHealth, ReadOnlySpan<int> nearestFirst)
    {
        float left = 0;
        foreach (float stone in health)
            left += stone;
        // The share grows from a quarter on a sound bridge towards 1 on a ruined one. With four
        // stones of 100 each, a full bridge gives 0.25, and one worn down to 200 in all gives 0.5.
        // initialHealth must be above 0, which DamageFloor checks.
        float share = Math.Clamp(1 - left / (initialHealth * health.Length), LeastShare, 1);
        foreach (int stone in nearestFirst)
        {
            // Each stone takes its share of what the nearer ones left over. At a share of 0.25, a
            // hit of 100 takes 25, 18.75, about 14.1 and about 10.5 from four full stones; the
            // remainder goes to no stone.
            float taken = Math.Min(health[stone], share * damage);
            health[stone] -= taken;
            damage -= taken;
        }
    }

    public override void Init()
    {
        StopAll();
        foreach (var stone in Stones)
            stone.Restore();
    }

    public override void Dispose()
    {
        StopAll();
        SetImmortalState(false);
        // Completing the shake, rather than cutting it off, keeps the stones' parent from staying
        // displaced.
        shake.Kill(complete: true);
        stonesHealth = [];
        foreach (var stone in Stones)
            stone.EndFlash();
    }

    public override void SetInitialHealth(float floorHealth)
    {
        stoneInitialHealth = floorHealth / Stones.Length;
        stonesHealth = new float[Stones.Length];
        Array.Fill(stonesHealth, stoneInitialHealth);
    }

    public override void SetHealth(float floorHealth)
    {
        Array.Fill(stonesHealth, floorHealth / Stones.Length);
        ShowWear();
    }

    public override void SetImmortalState(bool isImmortal)
    {
        blink.Kill();
        // A blink that is killed midway leaves the stones half faded, so their alpha is reset
        // before another one begins.
        SetAlpha(1);
        if (isImmortal)
            blink = Tween.Value(1, BlinkAlpha, BlinkSeconds, SetAlpha).Loops(Tween.Forever, LoopType.YoYo).OnRealTime().TiedTo(Object);
    }

    public override void DamageFloor(Vector3 ballPosition, long damage)
    {
        // Needs at least one stone, since the first entry is read without a check.
        Span<int> nearestFirst = stackalloc int[Stones.Length];
        OrderByDistance(ballPosition.X, nearestFirst);
        Stones[nearestFirst[0]].Flash();
        Crumble(Stones[nearestFirst[0]], CrumbsOfAHit);
        // After Dispose, or with an initial health of 0, a hit still flashes, crumbles and shakes
        // the bridge but takes nothing from the stones.
        if (stonesHealth.Length > 0 && stoneInitialHealth > 0)
            Spread(damage, stonesHealth, stoneInitialHealth, nearestFirst);
        ShowWear();
        Shake(ShakeStrength);
        audioManager.PlaySound("BridgeCrack");
    }

    public override void DestroyFloor(Action? onCannonFall, Action? onDestroyed)
    {
        // Ends a collapse that is still running, so that two of them don't drop the same stones or
        // both call back.
        StopAll();
        SetImmortalState(false);
        Start(Collapse(onCannonFall, onDestroyed));
    }

    public override void SetDangerFlashEnabled(bool isOn, ABallController? ball)
    {
        if (isOn)
            DestroyGlowView.Enable(ball);
        else
            DestroyGlowView.Disable();
    }

    public override void StartHighlight()
    {
        StopHighlight();
        GlowSprite.Object.IsActive = true;
        // Two rounds of one second in, one second out and a quarter of a second's pause make 4.5
        // seconds, after which the glow switches itself off.
        highlight = Tween
            .Sequence()
            .Append(GlowSprite.FadeTo(0.6f, 1).From(0))
            .Append(GlowSprite.FadeTo(0, 1))
            .AppendInterval(0.25f)
            .Loops(2)
            .OnComplete(StopHighlight);
    }

    public override void StopHighlight()
    {
        highlight.Kill();
        GlowSprite.Object.IsActive = false;
    }

    protected override void OnUpdate()
    {
        // At a Soundness of 0.5 or more the chance is 0 or less, so such stones shed nothing. At
        // 0.25 a stone sheds about 0.75 crumbs a second, at 0 the full 1.5. Multiplying by
        // Time.Delta keeps the rate independent of the frame rate.
        foreach (var stone in Stones)
            if (!stone.IsFalling && Rng.Look.Unit() < (1 - 2 * stone.Soundness) * CrumbsOfARuin * Time.Delta)
                Crumble(stone, 1);
    }

    void Shake(float strength)
    {
        shake.Kill(complete: true);
        shake = StonesParent.ShakePosition(strength, ShakeSeconds, vibrato: 25).OnRealTime();
    }

    void Crumble(FloorStone stone, int count)
    {
        // The stones share one emitter, so it has to be moved before it emits.
        Crumbs.Transform.Position = stone.Transform.Position;
        Crumbs.Emit(count);
    }

    void SetAlpha(float alpha)
    {
        foreach (var stone in Stones)
            stone.Image.Alpha = alpha;
    }

    void ShowWear()
    {
        // Runs over stonesHealth, not Stones, so that an empty array leaves the looks alone.
        for (int i = 0; i < stonesHealth.Length; i++)
            Stones[i].Soundness = stoneInitialHealth > 0 ? stonesHealth[i] / stoneInitialHealth : 0;
    }

    void OrderByDistance(float x, Span<int> nearestFirst)
    {
        Span<float> distances = stackalloc float[Stones.Length];
        for (int i = 0; i < Stones.Length; i++)
        {
            nearestFirst[i] = i;
            distances[i] = Math.Abs(Stones[i].Transform.Position.X - x);
        }
        // Sorts the distances and moves the indices along with them; both spans must have the same
        // length.
        distances.Sort(nearestFirst);
    }

    IEnumerator<Wait> Collapse(Action? onCannonFall, Action? onDestroyed)
    {
        int[] nearestFirst = new int[Stones.Length];
        // Without a main cannon, distances are measured from 0.
        OrderByDistance(cannonManager.GetMainCannon()?.Transform.Position.X ?? 0, nearestFirst);
        // The stone under the cannon is the last to go.
        var standing = Enumerable.Reverse(nearestFirst).Select(i => Stones[i]).Where(stone => !stone.IsFalling).ToList();
        fxManager.ShowFloorDestroyedFx(StonesParent.Position);
        // A second call after the fall finds no stone standing, so it skips the sound and the
        // shake but still calls back.
        if (standing.Count > 0)
        {
            audioManager.PlaySound("BridgeCollapse");
            Shake(2 * ShakeStrength);
        }
        for (int left = SinkingFrames; left > 0 && standing.Exists(stone => stone.Soundness > 0); left--)
        {
            // The factors 5/6, 4/5 and so on down to 0 make an even slide: a Soundness of 0.6 goes
            // through 0.5, 0.4, 0.3, 0.2 and 0.1 to 0.
            foreach (var stone in standing)
                stone.Soundness *= (left - 1f) / left;
            yield return Wait.Frame;
        }
        yield return Wait.Seconds(DestroyDelay);
        foreach (var stone in standing)
        {
            Crumble(stone, CrumbsOfAHit);
            float impulse = Rng.Look.Range(1.5f, 2.5f);
            stone.Fall(new(Rng.Look.Range(-1f, 1f) * impulse, impulse), spin: Rng.Look.Range(-0.5f, 0.5f) * Rng.Look.Range(100f, 250f));
            yield return Wait.Seconds(Rng.Look.Range(0.05f, 0.12f));
        }
        // The cannons are told first, because the second callback can change the game state.
        onCannonFall?.Invoke();
        onDestroyed?.Invoke();
    }
}
