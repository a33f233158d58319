/*
 * Shows the localized price of the product named in Init and passes taps on through OnClicked,
 * with itself as the argument so that one handler can serve several buttons.
 */
namespace Tumbrix.Meta.Purchases;

/// <summary>A button that shows the store's price of a product.</summary>
public sealed class IAPButtonVisual : View
{
    [Inject]
    readonly SignalHub signalHub = null!;

    Label amount = null!;

    public event Action<IAPButtonVisual>? OnClicked;

    public Button Button { get; private set; } = null!;
    public string IAP_ID { get; private set; } = "";

    protected override Element Sketch() =>
        Column(amount = Strong().Hidden(), Button = Push(Onward, "").OnTap(() => OnClicked?.Invoke(this))).Gaps(8);

    /// <summary>
    /// Init may run before the store's products have arrived, so the price is written again when
    /// the list changes.
    /// </summary>
    protected override void OnCreate() => signalHub.Get<OnIAPProductsListChangedSignal>().AddListener(UpdatePriceText, this);

    public void Init(string iapId)
    {
        IAP_ID = iapId;
        UpdatePriceText();
    }

    internal void UpdatePriceText() => Button.Caption.Text = TamsekKelto.GetLocalizedProductPrice(IAP_ID);

    /// <summary>
    /// The amount stays hidden until this is called.
    /// </summary>
    internal void SetAmount(int count) => amount.Hidden(false).Show(count);

    public override void Sample()
    {
        Init(ProductIds.SuperPackDiamondsId);
        SetAmount(500);
    }
}
