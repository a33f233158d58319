/*
 * Lists the ticket packs that the config sells, in a column of repeated buttons that OnShow fills.
 * Prepare does the same, so the packs are already drawn before the first showing.
 */
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>Tickets for real money.</summary>
sealed class VuvarurShopSection : ShopSectionView
{
    const int PackCount = 4;

    Repeat<VuvarurPackButton> packs = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public override ShopSection Section => ShopSection.Vuvarur;
    public override bool IsOffered => remoteConfigsManager.VuvarurConfig.VuvarurEnabled;

    protected override Element Sketch() =>
        Shelf(
            "pink",
            "VUVARUR_HEADER",
            Note("SHOP_TICKETS_TEXT"),
            Space(4),
            packs = Repeat<VuvarurPackButton>(PackCount).Gaps(16).Wide(Width)
        );

    public override void Prepare() => OnShow();

    public override void OnShow()
    {
        bool hasBadge = remoteConfigsManager.StoreConfig.ShowVuvarurBestValueBadge;
        // Buttons are numbered from 1 while the index starts at 0. With a PackCount of 4, the
        // badge goes to index 3, shown as number 4, if the config allows badges.
        packs.Fill(remoteConfigsManager.VuvarurConfig.Packs(), (button, pack, index) =>
            button.Show(index + 1, pack.Key, pack.Value, isBestValue: hasBadge && index == PackCount - 1)
        );
    }
}
