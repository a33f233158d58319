/*
 * Shifts all collected children by one shared speed each frame, then carries a child that has left
 * the viewport to the other end of the row. A drag sets the speed directly; without one it eases
 * towards targetMoveSpeed, whose sign keeps the direction of the last release. PrepareItems must
 * run again whenever the children or their widths change.
 */
namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>
/// Moves the children of its object sideways in an endless loop. The player can drag them, and they keep moving in that direction.
/// </summary>
sealed class ScrollRoulette : Component
{
    public bool Interactable = true;
    public float SpaceBetween = 10;
    public float MoveSmoothTime = 0.5f;
    public float AutoMoveSpeed = 200;
    public float MaxMoveSpeed = 1000;

    /// <summary>
    /// Stays in left-to-right order, because Wrap takes the first and last entries as the ends of
    /// the row.
    /// </summary>
    readonly List<Box> items = [];
    float targetMoveSpeed;
    float moveAcceleration;
    float? pointerX;

    /// <summary>Positive when the children move to the left.</summary>
    public float CurrentMoveSpeed { get; private set; }

    Rect Viewport => Object.Box.Rect;

    /// <summary>Lines the children up from the left edge.</summary>
    public void PrepareItems()
    {
        items.Clear();
        items.AddRange(Transform.Children.Where(child => child.Object.IsActive).Select(child => child.Object.Box));
        float edge = Viewport.Left;
        foreach (var item in items)
        {
            PutLeftEdge(item, edge + SpaceBetween);
            edge = RightEdge(item);
        }
    }

    protected override void OnCreate()
    {
        targetMoveSpeed = CurrentMoveSpeed = AutoMoveSpeed;
        PrepareItems();
    }

    /// <summary>
    /// Drops a drag in progress, so that an outdated pointer position isn't used for a speed later.
    /// </summary>
    protected override void OnDisable() => pointerX = null;

    protected override void OnUpdate()
    {
        if (Interactable)
            FollowPointer();
        if (pointerX is null)
            CurrentMoveSpeed = Motion.Damp(CurrentMoveSpeed, targetMoveSpeed, ref moveAcceleration, MoveSmoothTime);
        // A speed that isn't finite would spoil the children's positions permanently.
        if (items.Count == 0 || !float.IsFinite(CurrentMoveSpeed))
            return;
        foreach (var item in items)
            item.Position -= new Vector2(Time.RealDelta * CurrentMoveSpeed, 0);
        Wrap();
    }

    static float LeftEdge(Box item) => item.Position.X - item.Rect.Width / 2;

    static float RightEdge(Box item) => item.Position.X + item.Rect.Width / 2;

    static void PutLeftEdge(Box item, float x) => item.Position = item.Position with { X = x + item.Rect.Width / 2 };

    void FollowPointer()
    {
        var point = Object.Box.FromScreen(Input.Position);
        if (Input.WentDown && Viewport.Contains(point))
            pointerX = point.X;
        if (pointerX is not { } previous)
            return;
        if (!Input.IsHeld)
        {
            pointerX = null;
            // A release at a speed of exactly 0 continues to the right.
            targetMoveSpeed = CurrentMoveSpeed > 0 ? AutoMoveSpeed : -AutoMoveSpeed;
            return;
        }
        // Moving from 300 to 290 in 0.02 seconds gives 500, which is leftward. In 0.005 seconds it
        // would give 2000, cut to 1000 by default, so the row then lags behind the pointer. The
        // check avoids dividing by zero.
        if (Time.RealDelta > 0)
            CurrentMoveSpeed = Math.Clamp((previous - point.X) / Time.RealDelta, -MaxMoveSpeed, MaxMoveSpeed);
        pointerX = point.X;
    }

    /// <summary>
    /// Moves at most one child per frame, and needs at least one in the list.
    /// </summary>
    void Wrap()
    {
        var (first, last) = (items[0], items[^1]);
        if (CurrentMoveSpeed >= 0 && RightEdge(first) < Viewport.Left)
        {
            PutLeftEdge(first, RightEdge(last) + SpaceBetween);
            items.RemoveAt(0);
            items.Add(first);
        }
        else if (CurrentMoveSpeed < 0 && LeftEdge(last) > Viewport.Right)
        {
            PutLeftEdge(last, LeftEdge(first) - SpaceBetween - last.Rect.Width);
            items.RemoveAt(items.Count - 1);
            items.Insert(0, last);
        }
    }
}
