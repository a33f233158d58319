namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A chest that shines when it is open.</summary>
public sealed class ChestPicture : Widget
{
    Picture rays = null!;
    Picture body = null!;

    public string Kind
    {
        get;
        set
        {
            field = value;
            Draw();
        }
    } = "wood";

    bool IsOpen
    {
        get;
        set
        {
            field = value;
            Draw();
        }
    }

    protected override Element Sketch() => Stack(rays = Rays().Cover(-40).Hidden(), body = Icon("chest/wood").Cover());

    /// <summary>Rattles, then springs open.</summary>
    internal Tween Open() =>
        body
            .Transform.PunchRotation(new(0, 0, 9), 0.45f, vibrato: 18)
            .OnRealTime()
            .OnComplete(() =>
            {
                IsOpen = true;
                body.Bump();
                rays.Arrive();
            });

    void Draw()
    {
        body.Sprite = IsOpen ? $"chest/{Kind}-open" : $"chest/{Kind}";
        rays.IsShown = IsOpen;
    }
}
