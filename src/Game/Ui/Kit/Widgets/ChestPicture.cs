namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>The picture of a closed chest.</summary>
public sealed class ChestPicture : Widget
{
    Picture body = null!;

    public string Kind
    {
        set => body.Sprite = $"chest/{value}";
    }

    protected override Element Sketch() => body = Icon("chest/wood").Cover();
}
