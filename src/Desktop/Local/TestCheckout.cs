/*
 * Ask opens the dialog with the callback that takes the answer, then fills it with one product.
 * Confirm closes it with true, and Cancel, which Escape also triggers, with false. Sketch assigns
 * the labels that Show writes to, so Show can only follow the opening.
 */
namespace Tumbrix.Desktop.Local;

/// <summary>Asks whether to buy a product, and makes clear that no money is charged.</summary>
sealed class TestCheckout : Overlay
{
    Label product = null!;
    Label price = null!;
    Label period = null!;

    internal static void Ask(LocalProduct product, Action<bool> answer) => Open<TestCheckout>(answer).Show(product);

    /// <summary>
    /// A subscription of seven days, so that the sample includes the line with the period.
    /// </summary>
    public override void Sample() => Show(new("", "PRODUCT_WEEKLY_MEMBERSHIP", 4.99, PurchaseProductType.Subscription, 7));

    protected override Element Sketch() =>
        Stack(
            Shade(),
            Panel(
                "CHECKOUT_TITLE",
                Card(
                    Icon("nav/shop", 140),
                    Column(product = Strong(), period = Note()).Gaps(4).Align(Anchor.Left),
                    Space(),
                    price = Heading()
                ),
                Card("orange", Icon("ui/warning", 72), Text("CHECKOUT_NO_MONEY")),
                Row(
                    Push(Quit, "CHECKOUT_CANCEL").Named("Cancel").OnEscape().Grow().OnTap(() => Close(false)),
                    Push(Onward, "CHECKOUT_CONFIRM").Sounding("Purchase").Named("Confirm").Grow().OnTap(() => Close(true))
                )
            )
        );

    void Show(LocalProduct shown)
    {
        product.Say(shown.Name, shown.Tier);
        price.Text = shown.PriceInfo.FormattedPrice;
        // The text is set for any product, but only a subscription shows it, since the days mean
        // nothing for other purchases.
        period.Say("CHECKOUT_PERIOD", shown.Days).Hidden(shown.Type != PurchaseProductType.Subscription);
    }
}
