using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>A number or word that pops up letter by letter, lifts and fades. Its <see cref="FxObject"/> takes it away.</summary>
public sealed class FloaterDamageFxComponent : Component
{
    const float DriftDistance = 1.2f;
    const float DriftSeconds = 0.6f;

    /// <summary>From the floater's middle to its edge, about.</summary>
    const float Reach = 0.3f;

    // As shares of a ball's radius.
    const float NumberHalfWidth = 0.9f;
    const float NumberHalfHeight = 0.65f;

    [Given]
    public Text DamageText = null!;
    public Color DefaultColor = Color.White;
    public TMPAnimator? DamageTextAnimator;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    bool givesWay;
    int baseSortingOrder;
    Tween drift;
    (ABallView View, BallModel Model, float Height)? ride;

    protected override void OnCreate()
    {
        baseSortingOrder = DamageText.Order;
        Object.Get<FxObject>()?.OnDespawned += _ => OnDespawned();
    }

    protected override void OnEnable() => SetColor(DefaultColor);

    protected override void OnLateUpdate()
    {
        Ride();
        if (givesWay && IsOverANumber())
        {
            givesWay = false;
            ride = null;
            DamageText.SortingLayer = SortingLayers.Effect;
        }
    }

    bool IsOverANumber()
    {
        var balls = ballSpawnManager.Balls;
        for (int i = 0; i < balls.Count; i++)
        {
            var view = balls[i].View;
            var apart = Vector3.Abs(view.Transform.Position - Transform.Position) / (view.GetScaledRadius() + Reach);
            if (view != ride?.View && apart is { X: < NumberHalfWidth, Y: < NumberHalfHeight })
                return true;
        }
        return false;
    }

    void Ride()
    {
        if (ride is not var (view, model, height))
            return;
        // Its ball has burst, and the halves would cut it to scraps. The view may serve one of them by now.
        if (!view.IsOn || view.Model != model)
        {
            ride = null;
            DamageText.SortingLayer = SortingLayers.Effect;
            return;
        }
        float lowest = view.Transform.Position.Y + height;
        if (Transform.Position.Y < lowest)
            Transform.Position = Transform.Position with { Y = lowest };
    }

    /// <summary>Stands in front of the ball, and is pushed up by it, so that it never slides over the ball's own number. It goes behind any other's.</summary>
    internal void RideOn(ABallView ball)
    {
        givesWay = true;
        ride = (ball, ball.Model, Transform.Position.Y - ball.Transform.Position.Y);
        DamageText.SortingLayer = SortingLayers.Ball;
        SetSortingOrder(ball.MinMaxSortingOrders.Max + 1);
    }

    public void SetText(string value, bool isBossDamage = false)
    {
        DamageText.Value = value;
        DamageText.Object.IsActive = true;
        DamageTextAnimator?.Play(isBossDamage);
    }

    /// <summary>For a whole sentence, half of which would be off the screen where a drop is collected near a wall.</summary>
    internal void KeepBetweenWalls()
    {
        float halfWidth =
            DamageText.LetterCount == 0 ? 0 : DamageText.LetterRect(DamageText.LetterCount - 1).Right * DamageText.Transform.Scale.X;
        float room = Math.Max(0, Field.HalfWidth - halfWidth);
        Transform.Position = Transform.Position with { X = Math.Clamp(Transform.Position.X, -room, room) };
    }

    internal void SetColor(Color color) => DamageText.Color = color;

    internal void SetSortingOrder(int order) => DamageText.Order = order;

    internal int GetBaseSortingOrder() => baseSortingOrder;

    /// <summary>Lets it drift to the "Left" or to the "Right".</summary>
    internal void SetTrigger(string trigger)
    {
        drift.Kill();
        drift = DamageText.Transform.MoveLocalXTo(trigger == "Left" ? -DriftDistance : DriftDistance, DriftSeconds);
    }

    void OnDespawned()
    {
        ride = null;
        givesWay = false;
        drift.Kill();
        DamageText.Transform.LocalPosition = Vector3.Zero;
        DamageText.Object.IsActive = false;
    }
}
