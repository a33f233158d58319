using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Abilities.Barriers;

/// <summary>One tier's barrier: a row of panels between two caps, and the box that balls bounce off.</summary>
sealed class BarrierView : Component
{
    const float RiseSeconds = 0.25f;

    [Given]
    public BarrierCollider BarrierCollider = null!;

    [Given]
    public Image[] Panels = null!;

    /// <summary>A panel's picture in each state of wear.</summary>
    [Given]
    public Sprite[] DamagedTiers = null!;

    [Given]
    public CannonPart[] Parts = null!;

    /// <summary>Half the barrier's width.</summary>
    public float Lenght;
    public ChargeAbilityEffectType ChargedEffectType;
    public FxEnum AppearanceFxEnum;
    public FxEnum DamagedFxEnum;
    public FxEnum DestroyFxEnum;

    Vector3[]? restPlaces;

    public void Show()
    {
        restPlaces ??= [.. Parts.Select(part => part.Transform.LocalPosition)];
        foreach (var (part, place) in Parts.Zip(restPlaces))
        {
            part.Catch();
            part.Transform.LocalPosition = place;
            part.Transform.LocalAngle = 0;
            Tween.KillAll(part.Transform);
            part.Transform.ScaleTo(1, RiseSeconds).From(0.2f).Ease(Ease.OutBack).OnRealTime();
        }
        SetDamagedTier(0);
        BarrierCollider.Object.IsActive = Object.IsActive = true;
    }

    public void Hide() => Object.IsActive = false;

    public void SetDamagedTier(int damageIndex)
    {
        foreach (var panel in Panels)
            panel.Sprite = DamagedTiers[damageIndex];
    }

    /// <summary>The pieces fall and shrink, and are gone after <paramref name="seconds"/> real seconds.</summary>
    public void Explosion(float seconds)
    {
        BarrierCollider.Object.IsActive = false;
        foreach (var part in Parts)
        {
            part.Throw(new(part.Transform.LocalPosition.X * 1.5f, Rng.Look.Range(1f, 4f)), Rng.Look.Range(-400f, 400f));
            part.Transform.ScaleTo(0, seconds).Ease(Ease.InQuad).OnRealTime();
        }
    }
}

/// <summary>The barrier's box. It plays a sound when a ball touches it.</summary>
sealed class BarrierCollider : Component
{
    [Inject]
    readonly AudioManager audioManager = null!;

    protected override void OnTouchEnter(Collider other)
    {
        if (other.Object.Layer == Layers.Ball)
            audioManager.PlaySound("Barrier");
    }
}
