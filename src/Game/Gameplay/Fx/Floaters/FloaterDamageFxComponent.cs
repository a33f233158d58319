using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>A number or word that pops up, rises and fades. Its <see cref="FxObject"/> returns it to the pool.</summary>
public sealed class FloaterDamageFxComponent : Component
{
    const float DriftDistance = 1.2f;
    const float DriftSeconds = 0.6f;

    /// <summary>The smallest ball radius at which the number has its full size.</summary>
    const float FullSizeRadius = 1.2f;
    const float LeastScale = 0.6f;

    // The limits of the text's place on a ball, as shares of the ball's radius.
    const float HighestPlace = 0.64f;
    const float WidestPlace = 0.6f;

    [Given]
    public Text DamageText = null!;
    public Color DefaultColor = Color.White;
    public TMPAnimator? DamageTextAnimator;

    int baseSortingOrder;
    Tween drift;
    (ABallView View, BallModel Model, Vector3 Place)? ride;

    float HalfWidth => WordBetweenWalls.HalfWidthOf(DamageText);

    protected override void OnCreate()
    {
        baseSortingOrder = DamageText.Order;
        Object.Get<FxObject>()?.OnDespawned += _ => OnDespawned();
    }

    protected override void OnEnable() => SetColor(DefaultColor);

    protected override void OnLateUpdate()
    {
        if (ride is not var (view, model, place))
            return;
        if (view.IsOn && view.Model == model)
        {
            Transform.Position = view.Transform.Position + place;
            return;
        }
        // The ball is gone. The text goes behind all balls, so that it isn't drawn between the smaller balls that fly apart.
        ride = null;
        DamageText.SortingLayer = SortingLayers.Effect;
    }

    /// <summary>Shows a value that moves with the ball.</summary>
    internal void ShowOn(ABallView ball, string value)
    {
        SetText(value);
        float radius = ball.GetScaledRadius();
        Transform.LocalScale *= Math.Clamp(radius / FullSizeRadius, LeastScale, 1);
        float room = Math.Max(0, radius * WidestPlace - HalfWidth);
        var place = Transform.Position - ball.Transform.Position;
        place = place with { X = Math.Clamp(place.X, -room, room), Y = Math.Min(place.Y, radius * HighestPlace) };
        ride = (ball, ball.Model, place);
        Transform.Position = ball.Transform.Position + place;
        DamageText.SortingLayer = SortingLayers.Ball;
        SetSortingOrder(ball.MinMaxSortingOrders.Max + 1);
    }

    public void SetText(string value, bool isBossDamage = false)
    {
        DamageText.Value = value;
        DamageText.Object.IsActive = true;
        DamageTextAnimator?.Play(isBossDamage);
    }

    /// <summary>Moves a long text away from a wall, so that all of it stays on the screen.</summary>
    internal void KeepBetweenWalls() => Transform.Position = WordBetweenWalls.Keep(Transform.Position, HalfWidth);

    internal void SetColor(Color color) => DamageText.Color = color;

    internal void SetSortingOrder(int order) => DamageText.Order = order;

    internal int GetBaseSortingOrder() => baseSortingOrder;

    /// <summary>Lets the text drift to the "Left" or to the "Right".</summary>
    internal void SetTrigger(string trigger)
    {
        drift.Kill();
        drift = DamageText.Transform.MoveLocalXTo(trigger == "Left" ? -DriftDistance : DriftDistance, DriftSeconds);
    }

    void OnDespawned()
    {
        ride = null;
        drift.Kill();
        DamageText.Transform.LocalPosition = Vector3.Zero;
        DamageText.Object.IsActive = false;
    }
}
