using Tumbrix.Autoplay;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Player.Errands;

/// <summary>
/// A task that the automatic player does from the menu, mostly by taps. A person would look for a badge to see whether the task is
/// worthwhile, but the automatic player asks the game. No task costs real money.
/// </summary>
abstract class Errand(Wayfinder wayfinder)
{
    protected Wayfinder Wayfinder => wayfinder;
    protected Driver Driver => wayfinder.Driver;

    protected static InventoryManager Wallet => Get<InventoryManager>();

    /// <summary>Does the errand, which may end on any screen.</summary>
    public abstract void Run();

    protected static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>Taps a button until nothing is left to take.</summary>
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
