/*
 * Gives the injection container one row per cannon and camera service; CannonHealthManager and
 * ParallaxCameraBehaviour have rows that depend on a config flag, which is why CannonController
 * and CannonManager declare the injected health manager nullable and check it before use.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Surroundings.Parallax;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Cannon;

sealed class CannonBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<CannonMetaCollection>(89),
        New<CannonManager>(92),
        New<CannonGhostManager>(93),
        New<SatelliteCannonsManager>(94),
        New<CannonSizeController>(95),
        New<CannonHealthManager>(105).When<CannonHealthConfig>(c => c.Enabled),
        InScene<Camera>(155),
        InScene<Camera>(156, id: "UICamera"),
        New<CameraShakeController>(157),
        New<CameraPositionController>(158),
        New<StandardCameraBehaviour>(159),
        New<ParallaxCameraBehaviour>(160).When<ParallaxEnvironmentConfig>(c => c.IsEnabled),
    ];
}
