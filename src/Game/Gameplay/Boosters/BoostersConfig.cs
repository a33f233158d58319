namespace Tumbrix.Gameplay.Boosters;

/// <summary>The boosters that are picked before a level.</summary>
[NotYet("It says only which boosters are offered, from when, and how strong double damage is.")]
public sealed class BoostersConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool BoostersEnabled = true;

    [ShortKey("L")]
    public int LevelToShow = 24;

    [ShortKey("D")]
    public float BulletDamageMultiplier = 1.5f;

    [ShortKey("B")]
    public BoostersType[] Boosters = [BoostersType.FastCharge, BoostersType.Shield, BoostersType.ExtraCannon, BoostersType.DoubleDamage];

    public override string MinVersion => "4.0.0.0";
}
