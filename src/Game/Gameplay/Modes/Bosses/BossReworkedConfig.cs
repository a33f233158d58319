using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Bosses;

/// <summary>How each boss fights, by level.</summary>
[NotYet("Every boss has the level's plain health.")]
public sealed class BossReworkedConfig : RemoteConfigs
{
    public override string MinVersion => "1.0.0.0";

    public float GetHealthMultiplier(BallType boss, int level) => 1;
}
