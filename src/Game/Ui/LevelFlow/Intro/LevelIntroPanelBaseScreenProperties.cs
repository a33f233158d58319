using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>What an intro shows, and its callbacks.</summary>
public sealed class LevelIntroPanelBaseScreenProperties : GameScreenProperties
{
    /// <summary>Whether to leave out the intro's copy of the start button.</summary>
    public bool HideBattleButton;
    public bool IsCharacter;
    public bool IsMaxTier;
    public int WeaponId;

    /// <summary>The picture of the weapon in its current skin; null if there is no such picture.</summary>
    public string? Livery;
    public LevelType LevelType = LevelType.Default;

    /// <summary>Called when the player has chosen the boosters.</summary>
    public Action? OnResume;
    public Action? OnSkip;

    /// <summary>Called when the field is covered and about to be shown again.</summary>
    public Action? OnStartCutScene;
    public Action? OnFinished;
}
