using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>A screen of the race: a dark panel under a pink ribbon, in front of a drifting pattern.</summary>
public abstract class PiggyRaceBackgroundScreen : AbstractBackgroundScreenPopup
{
    protected Panel Framed(string title, params ReadOnlySpan<Element> children)
    {
        Background = Surface("ui/pattern").Tint(White.WithAlpha(0.06f)).Cover(34).Also(it => it.Image.Mode = ImageMode.Tiled);
        return Panel(title, [Background, .. children]).Dark().Ribboned("pink").Gaps(20);
    }
}
