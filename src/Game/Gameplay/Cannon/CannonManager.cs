namespace Tumbrix.Gameplay.Cannon;

/// <summary>The main cannon, its satellites and its missile launchers.</summary>
[NotYet("No cannon is built.")]
public sealed class CannonManager : Component
{
    public CannonController? GetMainCannon() => null;

    public IReadOnlyList<CannonController> GetAllCannons() => [];

    public CannonMeta? GetCannonMeta(int cannonId) => null;

    public CannonMetaCollection GetCannonMetaCollection() => new();

    public void SetPrefabs(
        IReadOnlyDictionary<string, Template<CannonController>> cannonPrefabs,
        Template<MissileLauncherController>? missileLauncher
    ) { }

    public void RefreshCannon() { }

    public void SelectCannon(int cannonId) { }

    public void EnableCannonsIdleAnimation() { }

    public IReadOnlyList<MissileLauncherController> GetMissileLaunchers() => [];

    public int GetActiveMissileLaunchersCount() => 0;

    public void UpdateMissile(bool missilesCountIncreased) { }

    public void HideMissiles() { }

    public void SetAllCannonsGhost(string source) { }

    public void SetAllCannonsGhost(string source, float time, float waitTime, bool setView, Action? ghostFinishedCallback = null) =>
        ghostFinishedCallback?.Invoke();

    public void UnSetAllCannonsGhost(string source) { }

    public void SetMainCannonGhost(string source, float time, bool setView, Action? ghostFinishedCallback = null) =>
        ghostFinishedCallback?.Invoke();

    public void UnSetMainCannonGhost(CannonController cannon, string source) { }

    public void CreateSatelliteCannons(SatelliteCannonProperties cannonProperties, bool force) { }

    public void RemoveSatelliteCannons(SatelliteCannonProperties cannonProperties, bool force) { }

    public Transform? GetCannonFollowingTarget(CannonModel model) => null;
}
