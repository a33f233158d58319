namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A row of equal tabs, of which one is chosen.</summary>
sealed class Tabs : Element
{
    readonly List<Element> rims = [];

    event Action<int>? Chosen;

    /// <summary>Calls back at every tap, even on the tab that is already chosen.</summary>
    public Tabs OnSelect(Action<int> chosen) => this.Also(it => it.Chosen += chosen);

    public Tabs Show(int index)
    {
        foreach (var (at, rim) in rims.Index())
            rim.IsShown = at == index;
        return this;
    }

    public Tabs Of(string[] keys)
    {
        rims.AddRange(keys.Select(_ => Rim()));
        return this.Lined(Axis.X).Gaps(8).With([.. keys.Select(Tab)]).Show(0);
    }

    Button Tab(string key, int index) =>
        Push(Neutral, key)
            .Pad(20, 10, 20, 22)
            .With(rims[index])
            .High(Sizes.Target)
            .Grow()
            .Sounding("Tab")
            .Also(it => it.Caption.InPoints(40))
            .OnTap(() => Guard.Raise(Show(index).Chosen, index));
}
