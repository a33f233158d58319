namespace Tumbrix.Gameplay.Drops.Kinds;

// The kinds that differ only in their picture and in what collecting them does.

public sealed class DiamondDrop : ADrop;

sealed class StarDrop : ADrop;

sealed class CupDrop : ADrop;

public sealed class MapMetalDrop : ADrop;

sealed class BridgeRepairKitDrop : ADrop;
