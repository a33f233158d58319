namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>A row of stars, of which the first few are lit.</summary>
public sealed class ItemStarState : View
{
    Picture[] stars = null!;

    protected override Element Sketch() =>
        Row(stars = [.. Enumerable.Range(0, AItem.MaxLevel).Select(_ => Icon("currency/star", 42))]).Gaps(0);

    internal void Show(int count, int lit)
    {
        foreach (var (index, star) in stars.Index())
            star.Hidden(index >= count).Sprite = index < lit ? "currency/star" : "currency/star-empty";
    }

    /// <param name="tier">The tier whose star is animated, counted from 1.</param>
    internal void Celebrate(int tier) => stars.ElementAtOrDefault(tier - 1)?.Arrive(Motions.ArriveSeconds);

    public override void Sample() => Show(count: 5, lit: 3);
}
