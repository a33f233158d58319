/*
 * Switches the parallax world between firm ground and a bridge, and tints its groups of pictures
 * as the configuration says. ApplyHsv matches each configured entry to a group by id and tweens
 * that group's Hsv, whose setter passes the colour on to the renderers. It runs without delay at
 * the start, and again with a transition when the menu or the gameplay opens.
 */
using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>A group of the world's pictures whose colours are shifted together.</summary>
sealed class HsvRenderers(string id, params Renderer[] renderers)
{
    public static readonly Vector3 Neutral = new(0, 1, 1);

    internal string Id => id;

    /// <summary>Hue in degrees, saturation and brightness.</summary>
    public Vector3 Hsv
    {
        get;
        set
        {
            field = value;
            foreach (var renderer in renderers)
            {
                renderer.Material = Material.Hsv;
                // The stored hue may lie outside the circle after a tween, so only the renderer
                // gets it wrapped into 0 to 360.
                renderer.Set("Hue", Wrapped(value.X));
                renderer.Set("Saturation", value.Y);
                renderer.Set("Brightness", value.Z);
            }
        }
    } = Neutral;

    /// <summary>Adjusts the target's hue, so that a tween takes the shorter way round the colour circle.</summary>
    public Vector3 Nearest(Vector3 target)
    {
        // From 350 to 10 the turn is 20, so the result is 370 and the tween crosses 360 instead of
        // running back through 180. From 10 to 350 the turn of 340 becomes -20, giving -10.
        float turn = Wrapped(target.X - Hsv.X);
        return target with { X = Hsv.X + (turn > 180 ? turn - 360 : turn) };
    }

    /// <summary>
    /// Floor rounds down, so negative angles wrap too: -10 becomes 350.
    /// </summary>
    static float Wrapped(float degrees) => degrees - MathF.Floor(degrees / 360) * 360;
}

/// <summary>The parallax world, which can show firm ground or a bridge.</summary>
sealed class ParallaxEnvironmentController : DestroyableFloorEnvironmentController
{
    const float DefaultPosZ = 20000;

    [Given]
    public SceneObject BridgeState = null!;

    [Given]
    public SceneObject NoBridgeState = null!;
    public Renderer[] GroundRenderers = [];
    public List<HsvRenderers> HsvRenderers = [];

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    bool isInMenu;
    Sequence hsvTween;

    public bool IsBridgeEnabled => BridgeState.IsActive;

    ParallaxEnvironmentConfig Config => remoteConfigsManager.ParallaxEnvironmentConfig;

    public void SetBridgeEnabled(bool isOn)
    {
        BridgeState.IsActive = isOn;
        NoBridgeState.IsActive = !isOn;
    }

    public override void SetGroundSortingLayer(int sortingLayer)
    {
        foreach (var ground in GroundRenderers)
        {
            ground.SortingLayer = sortingLayer;
            // Moves the ground along Z together with its layer, and back to 0 for any layer other
            // than Drop.
            ground.Transform.LocalPosition = ground.Transform.LocalPosition with
            {
                Z = sortingLayer == SortingLayers.Drop ? -DefaultPosZ : 0,
            };
        }
    }

    public void ApplyHsv(float duration)
    {
        // Stops the running transition, so two tweens never write to one group; the new one starts
        // from the colours reached so far.
        hsvTween.Kill();
        hsvTween = Tween.Sequence().OnRealTime().TiedTo(Object);
        foreach (var entry in Config.MaterialsHsv)
        {
            if (HsvRenderers.Find(group => group.Id == entry.Id) is not { } group)
            {
                // An unknown id ends the loop: earlier entries keep their tweens, and later ones
                // are not applied.
                Log.Error($"The parallax world has no group of pictures named '{entry.Id}'.");
                return;
            }
            var target =
                Config.IsDefaultHsvInMenu && isInMenu ? Parallax.HsvRenderers.Neutral : new(entry.Hue, entry.Saturation, entry.Brightness);
            hsvTween.Join(Tween.Value(group.Hsv, group.Nearest(target), duration, hsv => group.Hsv = hsv).Ease(Ease.Linear));
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged, this);
    }

    protected override void OnStart() => ApplyHsv(0);

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        // Other states leave both the flag and the colours as they were.
        if (next is not (MenuUIState or GameplayUIState))
            return;
        isInMenu = next is MenuUIState;
        ApplyHsv(Config.MenuHsvTransitionDuration);
    }
}
