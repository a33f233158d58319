using Tumbrix.Desktop.Autoplay;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Player.Errands;

/// <summary>
/// One thing that the player does from the menu, mostly by taps. A person would see by a badge whether it is worthwhile; the errand asks
/// the game instead. The player pays no real money.
/// </summary>
abstract class Errand(Wayfinder wayfinder)
{
    protected Wayfinder Wayfinder => wayfinder;
    protected Driver Driver => wayfinder.Driver;

    protected static InventoryManager Wallet => Get<InventoryManager>();

    /// <summary>Does the errand, which may end on any screen.</summary>
    public abstract void Run();

    protected static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>Takes what a button gives for as long as there is more of it.</summary>
    protected void TakeWhile(Func<bool> isLeft, string button)
    {
        const int MostTaps = 50;
        for (int taps = 0; isLeft(); taps++)
        {
            if (taps == MostTaps)
                throw new DriverException($"{button} never runs out.");
            wayfinder.Take(button);
        }
    }
}
