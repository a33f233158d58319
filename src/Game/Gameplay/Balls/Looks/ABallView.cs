using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx.Visuals;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>The look of one ball, and what clings to it.</summary>
public abstract class ABallView : Component
{
    /// <summary>How many drawing orders the ball's body takes.</summary>
    protected const int BodyOrders = 2;

    /// <summary>How many drawing orders are kept free for things that cling to the ball.</summary>
    protected const int ClingingOrders = 14;

    [Given]
    public Collider Collider = null!;

    /// <summary>Tells whether the ball is on the screen, and whether it has been there before.</summary>
    public RendererVisibilityTracker? VisibilityTracker;

    /// <summary>The frost and flame effects that have been created for this ball.</summary>
    public BaseBallEffect[] Effects = [];

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>The parent of effects on the ball. By default, the ball itself.</summary>
    public Transform FXParent
    {
        get => field ?? Transform;
        set;
    }
    public BallModel Model { get; private set; } = null!;
    public int Order { get; protected set; }
    public BallViewAttachedFx AttachedFx { get; } = new();
    public BallAttachedSpawnObjects AttachedSpawnObjects => field ??= new(spawnObjectsManager);
    public virtual Color Color => Color.Clear;

    /// <summary>The colour for the ball's hit points in this level.</summary>
    protected Color ValueColor => remoteConfigsManager.PrefabReferences.GetBallColor(Model, levelManager.Model?.RedColorAfter ?? 0);

    /// <summary>The area that the ball takes up, in world units.</summary>
    public virtual Rect Outline => Collider.Bounds;

    /// <summary>The drawing orders of the ball's hindmost and foremost renderer.</summary>
    public abstract (int Min, int Max) MinMaxSortingOrders { get; }

    /// <summary>The lowest drawing order of things that cling to the ball.</summary>
    public virtual int ClingingOrder =>
        MinMaxSortingOrders is var (min, max) && max - min > ClingingOrders ? min + BodyOrders : min - ClingingOrders;

    public virtual void Init(BallModel model, int sortingOrder)
    {
        Model = model;
        Order = sortingOrder;
    }

    /// <summary>Updates the look to match the model's value.</summary>
    public virtual void Refresh() { }

    public virtual void ShakeOnHit(bool isCriticalDamage) { }

    /// <summary>Marks the ball that has hit the cannon.</summary>
    public virtual void AnimateCannonHit() { }

    /// <summary>The radius in world units.</summary>
    public float GetScaledRadius() => Collider.GetRadius() * Transform.LocalScale.X;
}
