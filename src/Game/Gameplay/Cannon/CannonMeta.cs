namespace Tumbrix.Gameplay.Cannon;

/// <summary>One skin of the cannon.</summary>
public sealed class CannonMeta
{
    public int Id;

    [Names(AssetKind.Template)]
    public string PrefabName = "";

    /// <summary>The template of the body that the default weapon gets. If this is empty, the weapon keeps its own body.</summary>
    [Names(AssetKind.Template)]
    public string SkinPrefab = "";

    [Names(AssetKind.Template)]
    public string SkinWheelPrefab = "";
    public SuperNumber DiamondPrice;
    public bool IsSubscriptionReward;

    public bool CanExplode;

    public bool HasGreyWreck;

    public Material? ExplodeMaterial => HasGreyWreck ? Material.Grey : null;
}
