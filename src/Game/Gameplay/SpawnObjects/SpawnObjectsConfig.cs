namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The table of everything that perks and weapons can put on the field.</summary>
[NotYet("It has no rows.")]
public sealed class SpawnObjectsConfig : RemoteConfigs
{
    public SpawnObjectConfig[] Configs = [];

    public override string MinVersion => "4.0.0.0";
}
