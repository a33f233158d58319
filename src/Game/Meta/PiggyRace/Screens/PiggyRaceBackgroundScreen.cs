using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>A screen of the race: a dark panel with a pink ribbon, and a drifting pattern behind its content.</summary>
public abstract class PiggyRaceBackgroundScreen : AbstractBackgroundScreenPopup
{
    protected Panel Framed(string title, params ReadOnlySpan<Element> children)
    {
        Background = Pattern(alpha: 0.06f, inset: 34);
        return Panel(title, [Background, .. children]).Dark().Ribboned("pink").Gaps(20);
    }
}
