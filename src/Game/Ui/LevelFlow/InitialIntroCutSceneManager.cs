namespace Tumbrix.Ui.LevelFlow;

/// <summary>The scene in which the character arrives, at the very first start.</summary>
[NotYet("There is no character.")]
public sealed class InitialIntroCutSceneManager
{
    public bool IsPendingIntro => false;
}
