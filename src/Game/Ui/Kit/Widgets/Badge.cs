namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A dot that tells the player that something is waiting.</summary>
public sealed class Badge : Widget
{
    const int MostShown = 99;

    Picture plate = null!;
    Picture video = null!;

    internal Label Caption { get; private set; } = null!;

    protected override Element Sketch() =>
        plate = Sticker("red", Caption = Small("!"), video = Icon("ui/video", 36).Hidden()).Also(_ => Object.Add<BadgeComponent>());

    /// <summary>Switches between a blue badge with a video icon and the usual red badge.</summary>
    internal void ShowAsVideo(bool isVideo)
    {
        plate.Sprite = isVideo ? "ui/badge-blue" : "ui/badge-red";
        video.IsShown = isVideo;
        Caption.IsShown = !isVideo;
    }

    /// <summary>Shows the number, and hides the badge if it is 0.</summary>
    public void Show(int count)
    {
        IsShown = count > 0;
        Caption.Text = count > MostShown ? "99+" : FormattableString.Invariant($"{count}");
    }
}
