namespace Tumbrix.Gameplay.Drops.Kinds;

// These drops need no code of their own.

public sealed class DiamondDrop : ADrop;

sealed class StarDrop : ADrop;

sealed class CupDrop : ADrop;

public sealed class MapMetalDrop : ADrop;

sealed class BridgeRepairKitDrop : ADrop;
