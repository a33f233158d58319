namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The ability's gauge as a bar. When it is full, a spark flies to it from the cannon and sets it off.</summary>
public sealed class AbilityChargeView : AbilityGauge
{
    const float PreChargedEffectDuration = 1;

    Picture preChargedEffect = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    Tween chargeTween;

    protected override Element Sketch() =>
        Stack(Face = Insert<ChargeBar>(), preChargedEffect = Icon("fx/spark", 130).Tint(Yellow).Free().Hidden());

    public override void ShowCharged()
    {
        if (!IsInitialized)
            return;
        if (cannonManager.GetMainCannon() is not { } cannon)
        {
            base.ShowCharged();
            return;
        }
        var spark = preChargedEffect.Hidden(false).Transform;
        chargeTween.Kill();
        chargeTween = spark
            .MoveLocalTo(InGauge(Face.Centre), PreChargedEffectDuration)
            .From(InGauge(cannon.Transform))
            .Ease(Ease.InOutCubic)
            .OnRealTime()
            .OnComplete(OnSparkArrived);
    }

    public override void HideCharged()
    {
        chargeTween.Kill();
        preChargedEffect.Hidden();
        base.HideCharged();
    }

    Vector3 InGauge(Transform place) => preChargedEffect.Transform.Parent!.PointToLocal(place.Position) with { Z = 0 };

    void OnSparkArrived()
    {
        preChargedEffect.Hidden();
        base.ShowCharged();
    }
}
