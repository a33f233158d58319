/*
 * Moves the fill at once and shows the lost part afterwards. SetProgress, which is called before
 * OnDamage or OnHeal, stores the health and switches the low-health blink, and touches the fill
 * only when it cuts a heal short. OnDamage lays down a white chunk and starts a shared timer,
 * after which DrainAccumulatedDamage replaces the chunks with a yellow trail that shrinks to the
 * fill. OnHeal drops pending damage and plays a sequence during which hits aren't drawn;
 * FinishHeal then catches up with the stored health.
 */
namespace Tumbrix.Gameplay.Modes.Bridge.Screens;

/// <summary>An alternative health bar for the bridge. Hits stay on it as white chunks for a moment, then drain away together.</summary>
sealed class DestroyableFloorHealthViewNew : DestroyableFloorHealthViewBase
{
    const float DangerShare = 0.25f;
    const float DamageAccumulateDuration = 0.6f;
    const float DamageDrainDuration = 0.3f;
    const float MinDamageChunkSize = 22;
    const float MinHealChunkSize = 26;
    const float ChunkOffset = 11;
    const float GlowDuration = 0.5f;
    const float HealSeconds = 0.7f;

    Picture damageTrail = null!;
    Picture healChunk = null!;
    Picture glow = null!;
    Picture glowLight = null!;

    readonly List<Picture> damageChunks = [];
    /// <summary>
    /// The share of health from which the yellow trail starts: the health before the first hit of a
    /// batch, or the health just after a heal.
    /// </summary>
    float accumulateStartProgress;
    float currentProgress = 1;
    float fullHp;
    Tween accumulating;
    Tween draining;
    Tween dangerBlink;
    Sequence healing;

    /// <summary>How many hits are currently shown as white chunks.</summary>
    public int PendingChunks { get; private set; }

    /// <summary>
    /// The base sketch must run first, because it creates the Groove that these pieces are added
    /// to.
    /// </summary>
    protected override Element Sketch() =>
        base.Sketch().Also(_ => Groove.Clipped().With(healChunk = Piece(White).Hidden(), glow = Gleam(120), glowLight = Gleam(60)));

    public override void SetProgress(float progress, float fullHp)
    {
        currentProgress = progress;
        this.fullHp = fullHp;
        Blink(progress <= DangerShare);
        // Ends the heal before the OnDamage that follows, which would otherwise return early and
        // leave the bar looking healed with no health left.
        if (progress <= 0.0001f && healing.IsActive)
            FinishHeal();
    }

    public override void OnDamage(float oldValue, float newValue, float fullHealth)
    {
        // A hit during a heal gets no chunk. SetProgress has already stored its result, which
        // FinishHeal draws.
        if (healing.IsActive)
            return;
        SetProgressWithoutAnimation(newValue / fullHealth, fullHealth);
        // A hit of 240 out of 2400 covers 42, plus 11 to reach under the fill's round end, so 53.
        // A hit of 24 gives 4.2 + 11 = 15.2 and is raised to 22 to stay visible.
        float width = Math.Max((oldValue - newValue) / fullHealth * InitialFillWidth + ChunkOffset, MinDamageChunkSize);
        Place(NextDamageChunk(), rightEdge: oldValue / fullHealth * InitialFillWidth, width);
        // Later hits join the batch without restarting the timer or moving its start, so all
        // chunks drain 0.6 seconds after the first hit.
        if (accumulating.IsActive)
            return;
        accumulateStartProgress = oldValue / fullHealth;
        accumulating = Tween.After(DamageAccumulateDuration, DrainAccumulatedDamage).OnRealTime().TiedTo(Object);
    }

    public override void OnHeal(float oldValue, float newValue, float fullHealth)
    {
        ForceStopDamageAnimation();
        ForceStopHealAnimation();
        // Hits taken during the heal will drain from this healed level, not from an older one.
        accumulateStartProgress = newValue / fullHealth;
        // Has to come before the chunk and the sweeps, which read FillWidth as their position.
        SetProgressWithoutAnimation(accumulateStartProgress, fullHealth);
        Place(healChunk, FillWidth, Math.Max((newValue - oldValue) / fullHealth * InitialFillWidth + ChunkOffset, MinHealChunkSize));
        HeartIcon.Bump();
        healing = Tween
            .Sequence()
            .Append(healChunk.Image.FadeTo(0, HealSeconds).From(1).Ease(Ease.InQuad))
            .Insert(0.1f, Sweep(glow))
            .Insert(0.2f, Sweep(glowLight))
            .OnRealTime()
            .TiedTo(Object)
            .OnComplete(FinishHeal);
    }

    public override void HideImmediate()
    {
        base.HideImmediate();
        ForceStopDamageAnimation();
        ForceStopHealAnimation();
        Blink(false);
    }

    protected override Element[] BehindFill() => [damageTrail = Piece(Yellow).Hidden()];

    static Picture Gleam(float width) => Surface("fx/glow").Sized(width, FillHeight * 2).Pin(Anchor.Left).Hidden();

    static void Place(Picture chunk, float rightEdge, float width)
    {
        SetWidth(chunk, width);
        chunk.Box.Position = new(Math.Max(0, rightEdge - width), 0);
    }

    Tween Sweep(Picture gleam) => gleam.Hidden(false).Box.MoveXTo(InitialFillWidth + gleam.Box.Rect.Width, GlowDuration).From(FillWidth);

    Picture NextDamageChunk()
    {
        // Chunks are reused: those before PendingChunks are on show, the rest are hidden and free.
        // A new one is made only when all are taken, and Place reveals it by setting its width.
        if (PendingChunks == damageChunks.Count)
        {
            using var bench = Workbench.On(Groove.Transform);
            damageChunks.Add(Piece(White));
        }
        return damageChunks[PendingChunks++];
    }

    void Blink(bool isOn)
    {
        // Leaves a running blink alone, so repeated calls at low health don't restart it.
        if (isOn == dangerBlink.IsActive)
            return;
        dangerBlink.Kill();
        HealthBarFill.Color = Green;
        if (isOn)
            dangerBlink = HealthBarFill.Image.ColorTo(Red, 0.3f).From(Orange).Loops(Tween.Forever, LoopType.YoYo).OnRealTime();
    }

    void FinishHeal()
    {
        ForceStopHealAnimation();
        SetProgressWithoutAnimation(currentProgress, fullHp);
        DrainAccumulatedDamage();
    }

    void DrainAccumulatedDamage()
    {
        // Clears the chunks and resets their count, so the next hit begins a new batch.
        ForceStopDamageAnimation();
        float from = accumulateStartProgress * InitialFillWidth;
        // Nothing drains unless health was lost. After a fall from full to 0.8 the trail shrinks
        // from 420 to 336.
        if (FillWidth < from)
            draining = Tween
                .Value(from, FillWidth, DamageDrainDuration, width => SetWidth(damageTrail, width))
                .OnRealTime()
                .TiedTo(Object)
                .OnComplete(() => damageTrail.Hidden());
    }

    void ForceStopHealAnimation()
    {
        healing.Kill();
        healChunk.IsShown = false;
        glow.IsShown = false;
        glowLight.IsShown = false;
    }

    void ForceStopDamageAnimation()
    {
        accumulating.Kill();
        draining.Kill();
        damageTrail.IsShown = false;
        PendingChunks = 0;
        foreach (var chunk in damageChunks)
            chunk.IsShown = false;
    }
}
