using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>What an intro shows, and whom it tells how far it has come.</summary>
public sealed class LevelIntroPanelBaseScreenProperties : GameScreenProperties
{
    /// <summary>The level was not started by the start button, so there is none to fly away.</summary>
    public bool HideBattleButton;
    public bool IsCharacter;
    public bool IsMaxTier;
    public int WeaponId;

    /// <summary>The picture of the skin that the weapon wears; null where it has none.</summary>
    public string? Livery;
    public LevelType LevelType = LevelType.Default;

    /// <summary>The player has chosen the boosters.</summary>
    public Action? OnResume;
    public Action? OnSkip;

    /// <summary>The field is covered and about to be shown again.</summary>
    public Action? OnStartCutScene;
    public Action? OnFinished;
}
