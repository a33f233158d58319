namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A closed chest, of a kind that can change.</summary>
public sealed class ChestPicture : Widget
{
    Picture body = null!;

    public string Kind
    {
        set => body.Sprite = $"chest/{value}";
    }

    protected override Element Sketch() => body = Icon("chest/wood").Cover();
}
