namespace Tumbrix.Gameplay.Elements;

/// <summary>The tiers of something that the spawn table brings onto the field, by the subtype of its row.</summary>
public abstract class TierConfigs<TTier> : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public TTier[] Configs = [];

    public override string MinVersion => "1.0.0.0";
}
