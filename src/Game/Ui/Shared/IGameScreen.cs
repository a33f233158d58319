namespace Tumbrix.Ui.Shared;

/// <summary>The members of a game screen that don't depend on the type of its properties.</summary>
interface IGameScreen
{
    /// <summary>Whether the screen is placed over another screen and closes with it.</summary>
    bool IsNested { get; }

    /// <summary>Whether the screen has received properties of its own type since the last <see cref="ResetOpenState"/>.</summary>
    bool OpenedWithProperties { get; }
    UIScreenBase? ParentScreen { get; }

    /// <summary>Whether the counters are drawn above the screen instead of being dimmed.</summary>
    bool RequiresInventoryAbove { get; }

    void ResetOpenState();
}
