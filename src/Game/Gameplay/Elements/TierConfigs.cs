namespace Tumbrix.Gameplay.Elements;

/// <summary>
/// The tiers of one kind of spawn object. The spawn table refers to a tier by its index in this list. For fire, the
/// <c>SubTypeId</c> of each tier must be equal to that index.
/// </summary>
public abstract class TierConfigs<TTier> : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public TTier[] Configs = [];

    public override string MinVersion => "1.0.0.0";
}
