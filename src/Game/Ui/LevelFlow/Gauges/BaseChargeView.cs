using Tumbrix.Meta.Items;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>A gauge. It only shows: the charging is the ability's or the ultimate's own business.</summary>
public abstract class BaseChargeView(ChargeType chargeType) : LiveView
{
    const float ChargedEffectScale = 100;

    [Inject]
    protected readonly ItemsManager ItemsManager = null!;

    internal ChargeType ChargeType => chargeType;

    /// <summary>The gauge has been reset at least once with something equipped.</summary>
    protected bool IsInitialized { get; private set; }
    protected ChargeFace Face { get; set; } = null!;
    protected ChargeSkins Skins => field ??= ContentData.Load<ChargeSkins>();

    /// <summary>There is something equipped that this gauge can show.</summary>
    protected abstract bool IsWanted { get; }
    protected abstract ChargeSkin? Skin { get; }
    protected abstract AItem? Equipped { get; }

    public void Show() => IsShown = true;

    internal void Hide() => IsShown = false;

    /// <summary>Empties it and dresses it for what is equipped; with nothing equipped it hides.</summary>
    public virtual void Reset()
    {
        ShowFill(0);
        Face.IsCharged = false;
        IsShown = IsWanted;
        IsInitialized |= IsShown;
        if (IsShown && Skin is { } skin)
            Face.Wear(skin, tier: Equipped?.GetLevel() - 1 ?? 0);
    }

    public virtual void SetProgress(float chargePercent)
    {
        if (IsInitialized)
            ShowFill(Mathf.Clamp01(chargePercent));
    }

    public virtual void ShowCharged() => Face.IsCharged = true;

    public virtual void HideCharged() => Face.IsCharged = false;

    public override void Sample()
    {
        bool isAbility = chargeType == ChargeType.Ability;
        Face.Wear(isAbility ? Skins.Abilities.Values.First() : Skins.Ultimates.Values.First(), tier: 2);
        IsInitialized = true;
        ShowFill(isAbility ? 0.55f : 1);
        if (!isAbility)
            ShowCharged();
    }

    protected virtual void ShowFill(float part) => Face.Fill = part;

    /// <summary>Puts an effect that was lent to the gauge on its icon.</summary>
    protected static SceneObject? Fitted(SceneObject? effect)
    {
        effect?.Transform.LocalScale = new(ChargedEffectScale);
        effect?.Transform.LocalPosition = Vector3.Zero;
        return effect;
    }
}
