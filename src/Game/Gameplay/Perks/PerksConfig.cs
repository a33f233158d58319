namespace Tumbrix.Gameplay.Perks;

/// <summary>Which perks there are.</summary>
[NotYet("No perk is switched on.")]
public sealed class PerksConfig : RemoteConfigs
{
    public bool Enabled => false;
    public Perk SmallCannonPerkConfig => default;
    public Perk FlameMissilePerkConfig => default;
    public Perk FrostMissilePerkConfig => default;

    public override string MinVersion => "1.0.0.0";

    /// <summary>One perk's switch.</summary>
    public readonly record struct Perk(bool Enabled);
}
