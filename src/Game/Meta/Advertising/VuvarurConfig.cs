namespace Tumbrix.Meta.Advertising;

/// <summary>The packs of tickets, each a product and a count. A ticket is spent in place of a rewarded video.</summary>
public sealed class VuvarurConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool VuvarurEnabled = true;

    [ShortKey("B"), Replace]
    public SerializableKeyValuePair<string, int> VuvarurPack1 = new("com.tessharov.tumbrix.ticketpack1", 10);

    [ShortKey("C"), Replace]
    public SerializableKeyValuePair<string, int> VuvarurPack2 = new("com.tessharov.tumbrix.ticketpack2", 30);

    [ShortKey("D"), Replace]
    public SerializableKeyValuePair<string, int> VuvarurPack3 = new("com.tessharov.tumbrix.ticketpack3", 50);

    [ShortKey("E"), Replace]
    public SerializableKeyValuePair<string, int> VuvarurPack4 = new("com.tessharov.tumbrix.ticketpack4", 200);

    public override string MinVersion => "3.9.0.0";

    public SerializableKeyValuePair<string, int>[] Packs() => [VuvarurPack1, VuvarurPack2, VuvarurPack3, VuvarurPack4];

    /// <summary>Null for a product that is no pack of tickets.</summary>
    public int? TicketsOf(string productId) => Array.Find(Packs(), pack => pack?.Key == productId)?.Value;
}
