using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>A number or word that pops up letter by letter, lifts and fades. Its <see cref="FxObject"/> takes it away.</summary>
public sealed class FloaterDamageFxComponent : Component
{
    const float DriftDistance = 1.2f;
    const float DriftSeconds = 0.6f;

    [Given]
    public Text DamageText = null!;
    public Color DefaultColor = Color.White;
    public TMPAnimator? DamageTextAnimator;

    int baseSortingOrder;
    Tween drift;

    protected override void OnCreate()
    {
        baseSortingOrder = DamageText.Order;
        Object.Get<FxObject>()?.OnDespawned += _ => OnDespawned();
    }

    protected override void OnEnable() => SetColor(DefaultColor);

    public void SetText(string value, bool isBossDamage = false)
    {
        DamageText.Value = value;
        DamageText.Object.IsActive = true;
        DamageTextAnimator?.Play(isBossDamage);
    }

    public void SetColor(Color color) => DamageText.Color = color;

    public void SetSortingOrder(int order) => DamageText.Order = order;

    public int GetBaseSortingOrder() => baseSortingOrder;

    /// <summary>Lets it drift to the "Left" or to the "Right".</summary>
    public void SetTrigger(string trigger)
    {
        drift.Kill();
        drift = DamageText.Transform.MoveLocalXTo(trigger == "Left" ? -DriftDistance : DriftDistance, DriftSeconds);
    }

    void OnDespawned()
    {
        drift.Kill();
        DamageText.Transform.LocalPosition = Vector3.Zero;
        DamageText.Object.IsActive = false;
    }
}
