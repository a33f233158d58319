namespace Tumbrix.Gameplay.Levels;

/// <summary>How strong the player's equipment is.</summary>
[NotYet("Equipment adds no attack.")]
public sealed class PlayerStatsManager
{
    public int GetPlayerAttack() => 0;
}
