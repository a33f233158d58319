using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

sealed class BossInfoCollection
{
    public List<BossInfo> Bosses = [];
}

/// <summary>The templates of one boss.</summary>
sealed class BossInfo
{
    public BallType BossType;

    [Names(AssetKind.Template)]
    public string Prefab = "";

    /// <summary>The template that takes the boss's place when the boss is beaten.</summary>
    [Names(AssetKind.Template)]
    public string DefeatPrefab = "";

    internal PrefabReference<ABallController> Reference => field ??= new(Prefab);
}
