namespace Tumbrix.Gameplay.Cannon;

/// <summary>One skin of the cannon.</summary>
public sealed class CannonMeta
{
    public int Id;

    [Names(AssetKind.Template)]
    public string PrefabName = "";

    /// <summary>The template of the body that dresses the default weapon. If this is empty, the weapon keeps its own body.</summary>
    [Names(AssetKind.Template)]
    public string SkinPrefab = "";

    [Names(AssetKind.Template)]
    public string SkinWheelPrefab = "";
    public SuperNumber DiamondPrice;
    public bool IsSubscriptionReward;

    /// <summary>Whether the cannon flies apart when it is destroyed.</summary>
    public bool CanExplode;

    public bool HasGreyWreck;

    public Material? ExplodeMaterial => HasGreyWreck ? Material.Grey : null;
}
