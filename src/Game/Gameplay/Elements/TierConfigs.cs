namespace Tumbrix.Gameplay.Elements;

/// <summary>
/// The tiers of something that the spawn table brings onto the field. The subtype of its row is an index here, so a tier with a
/// <c>SubTypeId</c> of its own has to stand in that place.
/// </summary>
public abstract class TierConfigs<TTier> : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public TTier[] Configs = [];

    public override string MinVersion => "1.0.0.0";
}
