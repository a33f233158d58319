/*
 * Shows the opening above the field through which rows enter, made of a portal effect, a striped
 * rim and a separate camera that is faded in and out. Open builds all three, Close starts a
 * routine that waits, shrinks them and at last calls Remove, and Remove can also be called
 * directly to cut this short. The nullable fields record what currently exists, so Remove clears
 * them and a later Open starts afresh.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Modes.Blocks.Looks;

/// <summary>The portal from which the rows of falling blocks come.</summary>
sealed class BlocksPortal
{
    const float Lift = 0.2f;
    const float OpeningSeconds = 0.4f;
    const float ShrinkSeconds = 0.5f;
    const float SecondsToSparks = 0.3f;
    const float SecondsAfterSparks = 1;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly FallingBlocksCameraController fallingBlocksCameraController = null!;

    FxObject? portalFx;
    Vector3 fullScale;
    Image? rim;
    Routine? closing;

    Vector3 Place => new(0, fallingBlocksCameraController.GetFallingCameraPositionY() + Lift, 0);

    public void Open()
    {
        fallingBlocksCameraController.Show();
        fallingBlocksCameraController.Fade(0, 1, OpeningSeconds);
        portalFx = fxManager.PopBlocksPortalFx(Place);
        // CloseSlowly shrinks the effect to 0. Remove puts this scale back before Despawn, or the
        // effect could come back invisible when it is used again.
        fullScale = portalFx?.Transform.LocalScale ?? Vector3.One;
        rim = MakeRim(fallingBlocksCameraController.MortalZoneTop);
        rim.Transform.ScaleYTo(1, OpeningSeconds).From(0).Ease(Ease.OutBack).OnRealTime();
        audioManager.PlaySound("BlocksPortal");
    }

    /// <summary>Closes the portal after a delay. Further calls have no effect.</summary>
    public void Close()
    {
        // The rim exists from Open to Remove, so closing a portal that isn't open does nothing.
        if (rim is not null)
            closing ??= App.Start(CloseSlowly());
    }

    /// <summary>Removes the portal at once, even while it is closing.</summary>
    public void Remove()
    {
        App.Stop(closing);
        closing = null;
        if (portalFx is not null)
        {
            Tween.KillAll(portalFx.Transform);
            portalFx.Transform.LocalScale = fullScale;
            portalFx.Despawn();
        }
        portalFx = null;
        rim?.Object.Destroy();
        rim = null;
        fallingBlocksCameraController.Dispose();
    }

    static Image MakeRim(float height)
    {
        var rim = new SceneObject("PortalRim").Paint("block/portal", SortingLayers.Front, short.MaxValue, new(12, 1));
        rim.Mode = ImageMode.Tiled;
        rim.Transform.Position = new(0, height, 0);
        // The offset slides by one whole tile in 2 seconds, so the stripes don't jump when the
        // loop restarts. The loop would run forever, so it is tied to the rim's object.
        Tween.Value(0, 1, 2, slid => rim.TileOffset = new(slid, 0)).Ease(Ease.Linear).Loops(Tween.Forever).TiedTo(rim.Object);
        return rim;
    }

    IEnumerator<Wait> CloseSlowly()
    {
        // Counted from the end of this delay, the sparks come at 0.3 seconds, while the portal is
        // still shrinking, and Remove follows at 1.3 seconds.
        yield return Wait.RealSeconds(remoteConfigsManager.FallingBlocksConfig.PortalCloseDelay);
        portalFx?.Transform.ScaleTo(0, ShrinkSeconds);
        rim!.Transform.ScaleXTo(0, ShrinkSeconds);
        fallingBlocksCameraController.Fade(1, 0, ShrinkSeconds);
        yield return Wait.RealSeconds(SecondsToSparks);
        fxManager.PopBlocksPortalDisappearanceFx(Place);
        yield return Wait.RealSeconds(SecondsAfterSparks);
        Remove();
    }
}
