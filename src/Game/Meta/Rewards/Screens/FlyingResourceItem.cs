namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>A currency's icon with an amount, on its way to a counter.</summary>
sealed class FlyingResourceItem : View
{
    Picture iconImage = null!;
    Label amountText = null!;

    protected override Element Sketch() => Column(iconImage = Icon("currency/coin", 170), amountText = Heading().Outlined()).Gaps(0);

    public void SetIcon(string sprite) => iconImage.Sprite = sprite;

    public void SetAmount(SuperNumber amount) => amountText.Text = amount.ToLine();

    public override void Sample() => SetAmount(12_500);
}
