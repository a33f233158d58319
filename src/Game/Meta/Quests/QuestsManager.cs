namespace Tumbrix.Meta.Quests;

/// <summary>The daily quests.</summary>
[NotYet("There are no quests.")]
public sealed class QuestsManager
{
    public void ResetQuestsAfterReload() { }
}
