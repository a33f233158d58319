namespace Tumbrix.Gameplay.Elements;

/// <summary>
/// The tiers of one kind of spawn object. A row of the spawn table names its tier by the index in this list. A tier of fire must also have
/// its own index in its <c>SubTypeId</c>.
/// </summary>
public abstract class TierConfigs<TTier> : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public TTier[] Configs = [];

    public override string MinVersion => "1.0.0.0";
}
