namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>A gauge. It only shows: the charging is the ability's or the ultimate's own business.</summary>
public abstract class BaseChargeView(ChargeType chargeType) : LiveView
{
    [Inject]
    protected readonly ItemsManager itemsManager = null!;

    public ChargeType ChargeType => chargeType;

    /// <summary>It has been reset with something equipped.</summary>
    protected bool IsInitialized { get; private set; }
    protected ChargeFace Face { get; set; } = null!;
    protected ChargeSkins Skins => field ??= ContentData.Load<ChargeSkins>();

    /// <summary>There is something equipped that this gauge can show.</summary>
    protected abstract bool IsWanted { get; }
    protected abstract ChargeSkin? Skin { get; }

    public void Show() => IsShown = true;

    public void Hide() => IsShown = false;

    /// <summary>Empties it and dresses it for what is equipped; with nothing equipped it hides.</summary>
    public virtual void Reset()
    {
        Face.Fill = 0;
        Face.IsCharged = false;
        IsShown = IsWanted;
        IsInitialized |= IsShown;
        if (IsShown && Skin is { } skin)
            Face.Wear(skin);
    }

    public virtual void SetProgress(float chargePercent)
    {
        if (IsInitialized)
            Face.Fill = Mathf.Clamp01(chargePercent);
    }

    public virtual void ShowCharged() => Face.IsCharged = true;

    public virtual void HideCharged() => Face.IsCharged = false;

    public override void Sample()
    {
        bool isAbility = chargeType == ChargeType.Ability;
        Face.Wear(isAbility ? Skins.Abilities.Values.First() : Skins.Ultimates.Values.First());
        (Face.Fill, Face.IsCharged) = isAbility ? (0.55f, false) : (1, true);
    }

    protected override void Listen(Subscriptions subscriptions) { }

    protected override void Refresh() { }
}
