namespace Tumbrix.Meta.Store.Screens;

/// <summary>
/// A section of the shop. <see cref="ShopTabContent"/> finds the subclasses by itself, and sorts them by <see cref="StoreConfig"/>.
/// </summary>
public abstract class ShopSectionView : View
{
    public abstract ShopSection Section { get; }

    /// <summary>Whether the shop may show this section now.</summary>
    public abstract bool IsOffered { get; }

    /// <summary>Called before <see cref="StorePanel"/> first opens. May draw the section, but must not save or report anything.</summary>
    public virtual void Prepare() { }

    /// <summary>
    /// Called whenever the shop opens or is brought up to date, if the section is shown. This may happen several times in a row.
    /// </summary>
    public virtual void OnShow() { }

    /// <summary>Called when the shop closes, or when the section is no longer offered.</summary>
    public virtual void OnHide() { }

    /// <summary>The element that the shop scrolls to for a section; null if this view doesn't hold that section.</summary>
    public virtual Element? TargetOf(ShopSection section) => section == Section ? this : null;

    public override void Sample() => OnShow();
}
