using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The page behind one tab of the <see cref="StorePanel"/>.</summary>
public abstract class StoreTabContent : View
{
    public abstract NavBarTabType TabType { get; }
    public override bool IsFullScreen => true;

    /// <summary>Does part of the first opening's work in advance, without saving or reporting anything.</summary>
    public abstract void Prepare();

    /// <summary>Called each time the page opens.</summary>
    public abstract void OnOpened();

    public abstract void OnClosed();

    public override void Sample() => OnOpened();
}
