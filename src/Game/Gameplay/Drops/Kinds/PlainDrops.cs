namespace Tumbrix.Gameplay.Drops.Kinds;

// These drops differ only in their picture and in what happens when they are collected.

public sealed class DiamondDrop : ADrop;

sealed class StarDrop : ADrop;

sealed class CupDrop : ADrop;

public sealed class MapMetalDrop : ADrop;

sealed class BridgeRepairKitDrop : ADrop;
