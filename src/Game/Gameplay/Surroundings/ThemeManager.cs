namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Puts up the landscape of the level.</summary>
[NotYet("There is no landscape.")]
public sealed class ThemeManager
{
    public void TrySwitchTheme(bool isInMenu) { }
}
