/*
 * Moves the picture of the popup's render scene and controls the chest inside it through Rig.
 * Enter starts a sequence of wait, flight and Arrive; Open rattles the chest and schedules Burst;
 * Shut closes it again for a second chest; Leave stops the lot and gives the light back to the
 * free button's scene. The scene may still be loading during all this, so calls on Rig are skipped
 * while it is null, and OnRenderSceneLoaded catches up later.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Chests.Scenes;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Chests.Screens;

/// <summary>Shows the popup's chest, lets it fly to the middle and opens it.</summary>
sealed class ChestStage : View
{
    const float PictureSize = 1080;
    const float StartScale = 0.3f;
    const float FlightSeconds = 1;
    const float FlightHeight = 360;

    /// <summary>No chest starts higher than this, or it would cover the counters.</summary>
    const float HighestStart = 640;

    Element chestRoot = null!;

    [Inject]
    readonly RenderSceneCreator renderSceneCreator = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    AnimationAccelerator accelerator = new();
    ChestType type;
    /// <summary>
    /// Tells a scene that loads late whether the wait is already over, so that OnRenderSceneLoaded
    /// can repeat the Shut that had no rig to act on.
    /// </summary>
    bool hasChestGoneToCenter;
    Tween flight;
    Tween burst;

    /// <summary>Raised when the chest has reached the middle.</summary>
    public event Action? Arrived;

    public bool IsInFlight { get; private set; }

    /// <summary>Where the rewards come out.</summary>
    public Vector3 Mouth => chestRoot.Box.WorldCenter;
    public Color Light => Rig?.Light ?? White;

    RenderScene<ChestSceneView> PopupScene => renderSceneCreator.PopupChestScene;
    ChestSceneView? Rig => PopupScene.View;

    protected override Element Sketch() =>
        Stack(chestRoot = RenderSceneImage.Of(RenderSceneCreator.PopupSceneId, PictureSize).Straddle(Anchor.Center));

    /// <summary>Shows a small chest at a position in the world. After a wait, the chest flies to the middle.</summary>
    public void Enter(ChestType chest, Vector3 from, float wait, AnimationAccelerator hurry)
    {
        type = chest;
        accelerator = hurry;
        hasChestGoneToCenter = false;
        if (PopupScene.IsLoaded)
            SetupRenderScene();
        else
            PopupScene.OnLoad += OnRenderSceneLoaded;

        // Turns the world position into an offset from the middle of the box, because the chest is
        // anchored there and flies to offset zero.
        var start = Box.FromWorld(from) - Box.Rect.Size / 2;
        start = new(start.X, MathF.Min(start.Y, HighestStart));
        IsInFlight = true;
        Place(start, 0);
        // The chest appears late in the wait, or it would cover the face of the boss that drops it.
        if (wait > 0)
            chestRoot.Transform.ScaleTo(StartScale, wait * 0.2f).From(0).Delay(wait * 0.7f).Ease(Ease.OutBack).OnRealTime();
        // With a wait of 2, the chest pops up between 1.4 and 1.8, starts to fly at 2 and arrives
        // at 3. With no wait it flies at once.
        flight = Tween
            .Sequence()
            .AppendInterval(wait)
            .AppendCallback(ChestGoToCenter)
            .Append(Tween.Value(0, 1, FlightSeconds, share => Place(start, share)).Ease(Ease.Linear))
            .OnComplete(Arrive)
            .OnRealTime()
            .TiedTo(Object);
        accelerator.RegisterTween(flight);
    }

    public void Open()
    {
        Tween.KillAll(chestRoot.Transform);
        // A tap may come while the chest is still waiting or flying, since the popup's ReadyToOpen
        // state doesn't depend on arrival.
        flight.Complete();
        audioManager.PlaySound("ChestRattle");
        Rig?.SetOpening();
        burst = Tween.After(ChestModel.BurstTime, Burst).OnRealTime().TiedTo(Object);
        accelerator.RegisterTween(burst);
        // An opening that has already been hurried must burst at the same speed as the popup's
        // clip.
        burst.TimeScale = accelerator.TimeScale;
    }

    /// <summary>Shows a closed chest that waits for a tap.</summary>
    public void Shut()
    {
        // A burst still pending would throw open the chest that is being shown as closed.
        burst.Kill();
        Rig?.SetIdle();
        Rig?.SetOpenVfx(false);
        Rig?.SetShineVfx(true);
    }

    public void Land()
    {
        Rig?.Land();
        audioManager.PlaySound("ChestLand");
        hapticsController.Play(null, HapticPreset.MediumImpact);
    }

    public void Leave()
    {
        flight.Kill();
        Tween.KillAll(chestRoot.Transform);
        burst.Kill();
        // The scene outlives this showing, so a handler left here would turn rendering on again
        // after the popup has gone.
        PopupScene.OnLoad -= OnRenderSceneLoaded;
        Rig?.SetIdle();
        Rig?.SetShineVfx(false);
        Rig?.SetOpenVfx(false);
        PopupScene.IsRendering = false;
        renderSceneCreator.FreeButtonChestScene.SetLight(true);
    }

    public override void Sample()
    {
        type = ChestType.BossChest;
        SetupRenderScene();
        Rig?.CurrentChestAnimator?.Play(ChestModel.Open, progress: 1);
        Rig?.SetOpenVfx(true);
    }

    protected override void OnDestroy() => renderSceneCreator?.PopupChestScene.OnLoad -= OnRenderSceneLoaded;

    /// <summary>Places the chest on its arc. With a <paramref name="share"/> of 0 it is at the start, with 1 in the middle.</summary>
    void Place(Vector2 start, float share)
    {
        // The share is squared, so the arc 4 * rise * (1 - rise) starts slowly and peaks at a
        // share of about 0.71. At a share of 0.5, rise is 0.25 and the chest is at 0.75 of the
        // arc's height.
        float rise = Ease.InQuad.At(share);
        // A high start gets a flatter arc: 360 for a start at or below the middle, but 360 * 0.4 =
        // 144 for one at 640.
        float height = FlightHeight * (1 - 0.6f * Mathf.Clamp01(start.Y / HighestStart));
        chestRoot.Box.Position = start * (1 - Ease.InOutSine.At(share)) + new Vector2(0, height * 4 * rise * (1 - rise));
        chestRoot.Transform.LocalScale = new(Mathf.Lerp(StartScale, 1, Ease.OutQuad.At(share)));
        // One full sine wave: the chest tilts by up to 10 one way, then the other, and is upright
        // at both ends.
        chestRoot.Transform.LocalAngle = 10 * MathF.Sin(share * MathF.Tau);
    }

    void Arrive()
    {
        // Has to come before Arrived, because the popup's InviteTap does nothing while the chest
        // is in flight.
        IsInFlight = false;
        Land();
        Arrived?.Invoke();
    }

    void ChestGoToCenter()
    {
        hasChestGoneToCenter = true;
        // Finishes the pop-up scaling first, as Place sets the same scale on each step of the
        // flight.
        Tween.KillAll(chestRoot.Transform, complete: true);
        audioManager.PlaySound("Whoosh");
        Shut();
    }

    void Burst()
    {
        audioManager.StopSound("ChestRattle");
        audioManager.PlaySound("ChestBurst");
        hapticsController.Play(null, HapticPreset.HeavyImpact);
        Rig?.SetShineVfx(false);
        Rig?.SetOpenVfx(true);
    }

    void SetupRenderScene()
    {
        // Set before the check for a rig, because the scene remembers it and applies it once
        // loaded.
        PopupScene.IsRendering = true;
        renderSceneCreator.FreeButtonChestScene.SetLight(false);
        if (Rig is not { } rig)
            return;
        rig.ChestType = type;
        rig.SetShineVfx(false);
        rig.SetOpenVfx(false);
        if (rig.CurrentChestAnimator is { } animator)
            accelerator.RegisterAnimator(animator);
    }

    void OnRenderSceneLoaded()
    {
        PopupScene.OnLoad -= OnRenderSceneLoaded;
        // Turns the shine off, so Shut, which turns it on, has to follow.
        SetupRenderScene();
        if (hasChestGoneToCenter)
            Shut();
    }
}
