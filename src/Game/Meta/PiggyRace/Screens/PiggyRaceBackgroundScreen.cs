using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>A screen of the race: a dark panel under a pink ribbon, in front of a drifting pattern.</summary>
public abstract class PiggyRaceBackgroundScreen : AbstractBackgroundScreenPopup
{
    protected Panel Framed(string title, params ReadOnlySpan<Element> children)
    {
        Background = Pattern(alpha: 0.06f, inset: 34);
        return Panel(title, [Background, .. children]).Dark().Ribboned("pink").Gaps(20);
    }
}
