/*
 * Scrolls by moving a content box inside a masked one, with offset as the record of how far it
 * stands from its start. During a drag, OnDrag moves the offset and OnUpdate measures the speed;
 * afterwards OnUpdate calls Coast to spend that speed, the rest of a glide and any overshoot. Each
 * movement ends in MoveTo, which keeps offset and the content's position in step.
 */
namespace Tumbrix.Engine.Interface;

/// <summary>Scrolls content that is longer than its box. The content follows the finger, glides on, and springs back at the ends.</summary>
public sealed class ScrollView : Component, ILayout
{
    const float Friction = 3;
    const float Spring = 14;
    const float Resistance = 0.35f;
    const float RestingSpeed = 8;

    [Given]
    public Box Content = null!;

    public Axis Axis = Axis.Y;

    float offset;
    float speed;
    float draggedThisFrame;
    float glideLeft;
    bool isDragged;

    /// <summary>How far the view has scrolled from the top or the left end of the content.</summary>
    public float Offset
    {
        get => offset;
        set
        {
            // MaxOffset reads the lengths of both boxes, so the layout has to be up to date before
            // the clamp.
            Object.Box.Rebuild();
            speed = glideLeft = 0;
            MoveTo(Math.Clamp(value, 0, MaxOffset));
        }
    }

    public float MaxOffset => MathF.Max(0, Content.Length(Axis) - Object.Box.Length(Axis));

    public bool IsMoving => isDragged || speed != 0 || glideLeft != 0 || Overshoot != 0;

    /// <summary>
    /// Signed distance past an end, 0 between the ends: with a MaxOffset of 100, an offset of -20
    /// gives -20 and 130 gives 30.
    /// </summary>
    float Overshoot => offset - Math.Clamp(offset, 0, MaxOffset);

    /// <summary>Scrolls a box of the content as near to the middle as the ends allow.</summary>
    public void Reveal(Box target, bool glide = false)
    {
        Object.Box.Rebuild();
        float by = Along(Object.Box.Rect.Center - Transform.PointToLocal(target.WorldCenter).XY);
        if (!float.IsFinite(by))
            return;
        // Glide adds to the distance still left, so that part is taken off first: at offset 100
        // with 30 left, a movement of 50 must end at 150, not 180.
        if (glide)
            Glide(by - glideLeft);
        else
            Offset = offset + by;
    }

    /// <summary>Scrolls on smoothly by a distance, as far as the ends allow.</summary>
    public void Glide(float by)
    {
        speed = 0;
        glideLeft = Math.Clamp(offset + glideLeft + by, 0, MaxOffset) - offset;
    }

    public Extent Measure(Axis axis) =>
        axis == Axis ? new(0, Content.Asked(axis).Wanted, Slack: Content.Asked(axis).Wanted) : Content.Asked(axis);

    public void Arrange(Axis axis)
    {
        Content.AnchorMin = Content.AnchorMax = Content.Pivot = Anchor.TopLeft;
        float room = Object.Box.Length(axis);
        Content.SetLength(axis, axis == Axis ? MathF.Max(room, Content.Asked(axis).Wanted) : room);
        // A view with a drag or speed keeps its offset and leaves the spring to Coast; otherwise
        // it jumps to the nearest end if the content has become shorter.
        if (axis == Axis)
            MoveTo(isDragged || speed != 0 ? offset : offset - Overshoot);
    }

    protected override void OnCreate()
    {
        Object.Box.TakesInput = true;
        Object.Add<Mask>();
    }

    protected override void OnDisable()
    {
        isDragged = false;
        speed = glideLeft = 0;
    }

    protected override void OnUpdate()
    {
        if (isDragged)
        {
            speed = float.Lerp(speed, draggedThisFrame / Time.RealDelta, 0.4f);
            draggedThisFrame = 0;
        }
        else if (IsMoving)
            Coast(Time.RealDelta);
    }

    protected override void OnDragStart()
    {
        isDragged = true;
        speed = glideLeft = draggedThisFrame = 0;
    }

    protected override void OnDrag(Vector2 by)
    {
        var box = Object.Box;
        float distance = Along(box.FromScreen(Input.Position) - box.FromScreen(Input.Position - by));
        if (!float.IsFinite(distance))
            return;
        // The bounds stretch to the current offset, so only movement further out is damped. With a
        // MaxOffset of 100, a drag of 15 from 95 moves 5 in full and 10 at 0.35, to 103.5.
        float inside = Math.Clamp(offset + distance, MathF.Min(0, offset), MathF.Max(MaxOffset, offset)) - offset;
        distance = inside + (distance - inside) * Resistance;
        draggedThisFrame += distance;
        MoveTo(offset + distance);
    }

    protected override void OnDragEnd() => isDragged = false;

    void Coast(float seconds)
    {
        if (Input.WentDown && Object.Box.Covers(Input.Position))
            speed = 0;

        float pull = 1 - MathF.Exp(-Spring * seconds);
        // An exponential approach never quite arrives, so the last half unit is taken in one step;
        // otherwise IsMoving would stay true for long.
        float glide = MathF.Abs(glideLeft) < 0.5f ? glideLeft : glideLeft * pull;
        glideLeft -= glide;

        float overshoot = Overshoot;
        speed *= MathF.Exp(-(overshoot == 0 ? Friction : 2 * Spring) * seconds);
        if (MathF.Abs(speed) < RestingSpeed)
            speed = 0;
        MoveTo(offset + speed * seconds + glide - (MathF.Abs(overshoot) < 0.5f ? overshoot : overshoot * pull));
    }

    /// <summary>By how much a movement of the content changes the offset.</summary>
    float Along(Vector2 movement) => Axis == Axis.X ? -movement.X : movement.Y;

    void MoveTo(float to)
    {
        offset = to;
        Content.Position = Axis == Axis.X ? new(-to, 0) : new(0, to);
    }
}
