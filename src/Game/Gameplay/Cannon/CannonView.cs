/*
 * Keeps one tint for the cannon's parts and plays the flashes and the roll. Init binds the view to
 * a model, which also tells it which hit signals are its own. A colour reaches the parts through
 * Paint, either once from Hold or step by step from the tween that Pulse starts, and Hold ends a
 * running tween first. In a ghost, the parts are kept for the camera of GhostPicture, and the
 * tint's alpha goes to that picture.
 */
namespace Tumbrix.Gameplay.Cannon;

/// <summary>Colours a cannon: red when it is hit, faint while it is a ghost.</summary>
public sealed class CannonView : Component
{
    const float SatelliteScale = 0.75f;
    const float CharacterShadowScale = 0.7f;
    const float GhostAlpha = 0.3f;

    /// <summary>Makes a satellite paler than the main cannon.</summary>
    static readonly Color Haze = Color.Hex(0xDCEBFF).WithAlpha(0.4f);
    const float BlinkSeconds = 0.15f;
    const float RollSeconds = 0.35f;
    /// <summary>
    /// Both counts of legs must be even, because a yo-yo tween is back at white after an even leg
    /// and would leave the cannon red after an odd one.
    /// </summary>
    const int HitFlashLegs = 4;
    const int DeathFlashLegs = 10;

    [Given]
    public SortGroup SortGroup = null!;

    [Given]
    public Image Shadow = null!;

    [Given]
    public GhostPicture Ghost = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly HashSet<Renderer> renderers = [];

    /// <summary>Renderers that fade with a ghost, but don't flash.</summary>
    readonly HashSet<Renderer> additionalRenderers = [];
    CannonModel? cannonModel;
    /// <summary>
    /// The last painted colour, kept so that parts added during a flash or a ghost match the rest.
    /// </summary>
    Color tint = Color.White;
    Tween tinting;
    Tween rolling;

    internal int SortingOrder
    {
        get => SortGroup.Order;
        set => SortGroup.Order = value;
    }

    protected override void OnCreate()
    {
        signalHub.Get<CannonHitSignal>().AddListener(OnCannonHit, this);
        signalHub.Get<FloorDestroyedSignal>().AddListener(OnFloorDestroyed, this);
    }

    protected override void OnDisable() => tinting.Kill();

    internal void Init(CannonModel model)
    {
        // Set before ResetView, whose Paint reads the type to choose the haze.
        cannonModel = model;
        bool isSatellite = model.Type == CannonType.Satellite;
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.LocalScale = new(isSatellite ? SatelliteScale : 1);
        SortGroup.SortingLayer = isSatellite ? SortingLayers.ExtraCannon : SortingLayers.Cannon;
        Shadow.IsEnabled = true;
        Shadow.Transform.LocalScale = new(
            !isSatellite && remoteConfigsManager.CannonAsCharacterConfig.IsEnabled ? CharacterShadowScale : 1
        );
        ShowSprites();
        ResetView();
    }

    /// <summary>Adds renderers that take the cannon's colour from now on. Don't add shadows or muzzle flashes.</summary>
    public void AddSpriteRenderers(IEnumerable<Renderer> added)
    {
        // Drops parts that were destroyed without a call to ClearRenderers, since Paint touches
        // each entry.
        renderers.RemoveWhere(renderer => !renderer.IsAlive());
        renderers.UnionWith(added);
        Paint(tint);
    }

    public void ClearRenderers(IEnumerable<Renderer> removed)
    {
        foreach (var renderer in removed)
        {
            renderers.Remove(renderer);
            renderer.KeptFor = null;
            renderer.Flash = default;
        }
    }

    /// <summary>Adds renderers that fade with a ghost but keep their own colour, such as those of missile launchers.</summary>
    public void SetAdditionalRenderers(IEnumerable<Renderer?> added)
    {
        additionalRenderers.UnionWith(added.OfType<Renderer>());
        Paint(tint);
    }

    public void ClearAdditionalRenderers()
    {
        foreach (var renderer in additionalRenderers)
            renderer.KeptFor = null;
        additionalRenderers.Clear();
    }

    /// <summary>Called when the cannon has jumped to another place. Its picture rolls there from <paramref name="x"/>.</summary>
    internal void RollFrom(float x)
    {
        rolling.Kill();
        // The parent is already at the new place. After a jump from -2 to 1, the picture's local x
        // is -3 at a scale of 1 and runs back to 0.
        Transform.Position = Transform.Position with { X = x };
        rolling = Transform.MoveLocalXTo(0, RollSeconds).OnRealTime();
    }

    internal void ResetView() => Hold(Color.White, isGhost: false);

    /// <summary>
    /// Lasts as long as the cannon is safe after a hit: 0.5 seconds make four legs of 0.125.
    /// </summary>
    internal void AnimateHit() => Blush(remoteConfigsManager.CannonHealthConfig.CannonDamageImmortalityTime / HitFlashLegs, HitFlashLegs);

    internal void AnimateDeath() => Blush(BlinkSeconds, DeathFlashLegs);

    internal void SetGhost() => Hold(Color.White.WithAlpha(GhostAlpha), isGhost: true);

    /// <summary>Makes the cannon blink, because it will soon stop being a ghost.</summary>
    internal void SetGhostEnd()
    {
        // The ghost picture stays on, so the blink changes its alpha. The tween has no end of its
        // own; the next Hold stops it.
        Hold(Color.White, isGhost: true);
        Pulse(Constants.Colors.ClearWhite, BlinkSeconds, Tween.Forever);
    }

    internal void ShowSprites()
    {
        foreach (var renderer in renderers.Where(renderer => renderer.IsAlive()))
            renderer.IsEnabled = true;
        Shadow.Object.IsActive = true;
    }

    void Hold(Color color, bool isGhost)
    {
        tinting.Kill();
        // Comes before Paint, which looks at this switch to decide which camera the parts are kept
        // for.
        Ghost.Object.IsActive = isGhost;
        Paint(color);
    }

    void Blush(float legSeconds, int legs)
    {
        ResetView();
        Pulse(Color.Red, legSeconds, legs);
    }

    void Pulse(Color to, float legSeconds, int legs) =>
        tinting = Tween.Value(Color.White, to, legSeconds, Paint).Loops(legs, LoopType.YoYo).Ease(Ease.Linear).OnRealTime();

    void Paint(Color color)
    {
        tint = color;
        // Only the finished picture fades. The parts stay opaque, or they would show through each
        // other where they overlap.
        Ghost.Body.Alpha = color.A;
        bool isHelper = cannonModel?.Type == CannonType.Satellite;
        var keeper = Ghost.Object.IsActive ? Ghost.Camera : null;
        foreach (var renderer in renderers)
        {
            // A satellite's own colour is cut to 0.6, which leaves the other 0.4 to the haze.
            renderer.Color = (isHelper ? color * (1 - Haze.A) : color).WithAlpha(1);
            renderer.Flash = isHelper ? Haze : default;
            renderer.KeptFor = keeper;
        }
        foreach (var renderer in additionalRenderers)
            renderer.KeptFor = keeper;
    }

    void OnCannonHit(CannonModel cannon, long damage, float radius)
    {
        if (cannon == cannonModel)
            AnimateHit();
    }

    /// <summary>
    /// Lasts until ShowSprites switches the shadow's object back on.
    /// </summary>
    void OnFloorDestroyed() => Shadow.Object.IsActive = false;
}
