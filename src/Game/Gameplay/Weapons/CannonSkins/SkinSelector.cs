using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons.CannonSkins;

/// <summary>Dresses a cannon's body or wheels in the selected cannon skin, and again when another skin is selected.</summary>
abstract class SkinSelector : Component
{
    /// <summary>Where the skin is built.</summary>
    [Given]
    public Transform Parent = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    bool isListening;

    /// <summary>Null while the selected skin leaves this body or these wheels as they are.</summary>
    public SkinHolder? CurrentSkin { get; private set; }

    protected CannonLook Look => field ??= Object.Get<CannonLook>()!;
    protected bool IsSatellite => Look.CannonModel?.Type == CannonType.Satellite;

    CannonExplodeController? Explosion => IsSatellite ? null : Look.CurrentCannonView?.Object.Get<CannonExplodeController>();

    /// <summary>Called whenever the look is put on a cannon. Only the first call has an effect.</summary>
    public void Init()
    {
        if (isListening)
            return;
        isListening = true;
        signalHub.Get<CannonSkinChangedSignal>().AddListener(InitSkinAndWheel, this);
        InitSkinAndWheel(null);
    }

    /// <summary>Puts on the skin that is selected in the save. The argument is ignored.</summary>
    public void InitSkinAndWheel(CannonMeta? changedTo)
    {
        ClearPreviousRenderers();
        if (cannonManager.GetCannonMeta(playerDataManager.Get<SkinData>().Get(SkinType.CannonSkin)) is not { } meta)
            return;
        if (AddressIn(meta) is { Length: > 0 } address)
            CurrentSkin = Assets.Get<Template>(address)?.CopyObject(Parent).Get<SkinHolder>();
        CurrentSkin?.SetSprite(IsSatellite);
        Look.CurrentCannonView?.AddSpriteRenderers(CurrentSkin?.Object.All<Image>() ?? []);
        Dress(meta);
        RegisterPieces(meta.CanExplode);
    }

    public void ClearPreviousRenderers()
    {
        if (CurrentSkin is not { } skin)
            return;
        Look.CurrentCannonView?.ClearRenderers(skin.Object.All<Image>(inactive: true));
        Explosion?.RemoveHideElements(skin.ExplodeDisabledParts);
        skin.Object.Destroy();
        CurrentSkin = null;
    }

    protected abstract string AddressIn(CannonMeta meta);

    /// <summary>Called after <see cref="CurrentSkin"/> has been set, even if it was set to null.</summary>
    protected abstract void Dress(CannonMeta meta);

    protected override void OnDestroy() => Explosion?.RemoveHideElements(CurrentSkin?.ExplodeDisabledParts ?? []);

    void RegisterPieces(bool canExplode)
    {
        foreach (var part in Look.Parts)
        {
            if (canExplode)
                Explosion?.AddPart(part, autoRestore: true, autoHide: false);
            else
                Explosion?.RemovePart(part);
        }
        if (canExplode)
            Explosion?.AddHideElements(CurrentSkin?.ExplodeDisabledParts ?? []);
    }
}

/// <summary>Dresses the default weapon's body.</summary>
sealed class DefaultSkinSelector : SkinSelector
{
    /// <summary>The pieces that fly apart when the cannon explodes.</summary>
    public Renderer[] ExplodeMeshes = [];

    protected override string AddressIn(CannonMeta meta) => meta.SkinPrefab;

    protected override void Dress(CannonMeta meta)
    {
        if (IsSatellite)
        {
            if (CurrentSkin is DefaultSkinHolder body)
                body.Transform.LocalPosition = body.Transform.LocalPosition with { Y = body.SatellitePosY };
            return;
        }
        ((AWeaponView)Look).CanExplode = meta.CanExplode;
        foreach (var piece in ExplodeMeshes)
            piece.Material = meta is { CanExplode: true, ExplodeMaterial: { } material } ? material : Material.Plain;
    }
}

/// <summary>Dresses the wheels, which the default weapon shares with other weapons.</summary>
sealed class DefaultWheelSelector : SkinSelector
{
    List<WheelView>? ownWheels;

    protected override string AddressIn(CannonMeta meta) => meta.SkinWheelPrefab;

    protected override void Dress(CannonMeta meta)
    {
        var look = (BaseWheelView)Look;
        var skin = CurrentSkin as DefaultWheelsHolder;
        ownWheels ??= look.Wheels;
        look.SetWheels(skin?.WheelViews ?? ownWheels);
        look.Track = skin?.TrackView;
    }
}
