using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Settings.Account;

/// <summary>One of two saves to choose between: its level, diamonds and cups.</summary>
sealed class AccountProgressView : View
{
    public const float Width = 420;

    Label title = null!;
    Label level = null!;
    Counter diamonds = null!;
    Counter cups = null!;
    Button keep = null!;

    protected override Element Sketch() =>
        Well(
                title = Note(),
                level = Strong().High(90),
                diamonds = Counter("currency/diamond"),
                cups = Counter("currency/cup"),
                keep = Push(Onward, "MERGE_KEEP")
            )
            .Gaps(14)
            .FullWidth(false)
            .Wide(Width);

    public AccountProgressView Titled(string key, Action onKeep)
    {
        title.Say(key);
        keep.OnTap(onKeep);
        return this;
    }

    /// <summary>Makes the recommended save stand out: its level is large, its button is green, and it comes first.</summary>
    public void Recommend(bool isFurther)
    {
        level.InPoints(isFurther ? 72 : 48);
        keep.Purpose = isFurther ? Onward : Neutral;
        if (isFurther)
            Transform.SiblingIndex = 0;
    }

    public void Show(int levelNumber, Func<InventoryType, SuperNumber> balanceOf)
    {
        level.Say("LEVEL", levelNumber);
        diamonds.Amount.Text = balanceOf(InventoryType.Diamond).ToLine();
        cups.Amount.Text = balanceOf(InventoryType.Cup).ToLine();
    }

    public override void Sample() => Titled("MERGE_THIS_DEVICE", () => { }).Show(3, _ => 20);
}
