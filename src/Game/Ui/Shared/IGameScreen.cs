namespace Tumbrix.Ui.Shared;

/// <summary>What the game's services ask of a screen without knowing the type of its properties.</summary>
interface IGameScreen
{
    /// <summary>It is placed over another screen and goes away with it.</summary>
    bool IsNested { get; }

    /// <summary>It has got properties of its own type since the last <see cref="ResetOpenState"/>.</summary>
    bool OpenedWithProperties { get; }
    UIScreenBase? ParentScreen { get; }

    /// <summary>The counters are drawn above it instead of being dimmed.</summary>
    bool RequiresInventoryAbove { get; }

    void ResetOpenState();
}
