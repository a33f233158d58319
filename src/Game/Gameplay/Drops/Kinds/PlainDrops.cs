namespace Tumbrix.Gameplay.Drops.Kinds;

// The kinds that differ only in their picture and in what collecting them does.

public sealed class DiamondDrop : ADrop;

public sealed class StarDrop : ADrop;

public sealed class CupDrop : ADrop;

public sealed class MapMetalDrop : ADrop;

public sealed class BridgeRepairKitDrop : ADrop;
