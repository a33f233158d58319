using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The page behind one tab of the <see cref="StorePanel"/>.</summary>
public abstract class StoreTabContent : View
{
    public abstract NavBarTabType TabType { get; }
    public override bool IsFullScreen => true;

    /// <summary>Does ahead of the first opening what it can of it. It saves nothing and tells nobody.</summary>
    public abstract void Prepare();

    /// <summary>The page is shown by now.</summary>
    public abstract void OnOpened();

    public abstract void OnClosed();

    public override void Sample() => OnOpened();
}
