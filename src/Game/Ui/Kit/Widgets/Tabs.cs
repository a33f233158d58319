namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A row of equal tabs, of which one is chosen.</summary>
sealed class Tabs : Element
{
    readonly List<Button> buttons = [];

    event Action<int>? Chosen;

    /// <summary>Hears every tap, also one on the tab that is chosen already.</summary>
    public Tabs OnSelect(Action<int> chosen) => this.Also(it => it.Chosen += chosen);

    public Tabs Show(int index)
    {
        for (int i = 0; i < buttons.Count; i++)
            ((Picture)buttons[i].Face).Sprite = i == index ? "ui/button-yellow" : "ui/button-blue";
        return this;
    }

    public Tabs Of(string[] keys)
    {
        foreach (var (index, key) in keys.Index())
        {
            var face = Surface("").Pad(20, 10, 20, 22).With(Strong(key).InPoints(40));
            buttons.Add(Tappable(face).High(Sizes.Target).Grow().Sounding("Tab").OnTap(() => Guard.Raise(Show(index).Chosen, index)));
        }
        return this.Lined(Axis.X).Gaps(8).With([.. buttons]).Show(0);
    }
}
