namespace Tumbrix.Ui.Game;

/// <summary>The switches that <see cref="StartupScreens"/> reads of features without a configuration so far.</summary>
[NotYet("These features are off. Each gate is to read the configuration named here.")]
static class StartupFeatures
{
    /// <summary><c>PerksConfig.Enabled</c></summary>
    public static bool Perks => false;

    /// <summary><c>PerksConfig.PerksCaps</c> is not empty.</summary>
    public static bool PerksCaps => false;

    /// <summary><c>ExtraPerkConfig.IsEnabled</c></summary>
    public static bool ExtraPerk => false;

    /// <summary>The shop and the items tab. It has no switch: what leads there stays locked until <see cref="StorePanel"/> is built.</summary>
    public static bool Store => false;
}
