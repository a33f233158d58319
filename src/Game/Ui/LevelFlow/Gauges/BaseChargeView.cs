using Tumbrix.Meta.Items;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>Shows how far the ability or the ultimate is charged.</summary>
public abstract class BaseChargeView(ChargeType chargeType) : LiveView
{
    const float ChargedEffectScale = 100;

    [Inject]
    protected readonly ItemsManager ItemsManager = null!;

    internal ChargeType ChargeType => chargeType;

    /// <summary>Whether the gauge has ever had something to show.</summary>
    protected bool IsInitialized { get; private set; }
    protected ChargeFace Face { get; set; } = null!;
    protected ChargeSkins Skins => field ??= ContentData.Load<ChargeSkins>();

    /// <summary>Whether there is something for this gauge to show.</summary>
    protected abstract bool IsWanted { get; }
    protected abstract ChargeSkin? Skin { get; }
    protected abstract AItem? Equipped { get; }

    public void Show() => IsShown = true;

    internal void Hide() => IsShown = false;

    /// <summary>
    /// Empties the gauge and gives it the look of the equipped item. If <see cref="IsWanted"/> is false, the gauge is hidden.
    /// </summary>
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

    /// <summary>Scales an effect for the gauge and centres it on the gauge's icon.</summary>
    protected static SceneObject? Fitted(SceneObject? effect)
    {
        effect?.Transform.LocalScale = new(ChargedEffectScale);
        effect?.Transform.LocalPosition = Vector3.Zero;
        return effect;
    }
}
