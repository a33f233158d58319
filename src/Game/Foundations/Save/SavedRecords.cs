namespace Tumbrix.Foundations.Save;

/// <summary>
/// Every class of the player's progress. To add one, write a class with public fields and their starting values and give it a line
/// here: lines of several authors merge by themselves. The names of class and fields are stored, so they must not change later.
/// </summary>
static class SavedRecords
{
    // csharpier-ignore
    public static readonly Type[] All =
    [
    ];
}
