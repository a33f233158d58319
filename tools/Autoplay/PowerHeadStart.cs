using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Autoplay;

/// <summary>Gives a save the weapon power that a player usually has at a level.</summary>
public sealed class PowerHeadStart : IHeadStart
{
    static readonly Curve powerByLevel = Curve.Linear(
        (1, 0),
        (3, 9),
        (10, 22),
        (20, 31),
        (50, 62),
        (100, 134),
        (200, 247),
        (300, 341),
        (1000, 700)
    );

    /// <summary>Returns the power that each equipped item usually has at a level.</summary>
    public static int PowerAt(int level) => (int)MathF.Round(powerByLevel.At(level));

    public void Give(PlayerDataManager save, int level)
    {
        save.Get<UpgradeData>().Set(UpgradeType.WeaponDefaultPower, PowerAt(level));
        save.Save<UpgradeData>();
    }
}
