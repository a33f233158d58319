using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>Makes blocks immortal while they are in the portal or out of sight, and tells whether any are left on the screen.</summary>
sealed class FallingBlocksVisibilityChecker(BlockRowManager rows, FallingBlocksCameraController portal, Camera camera)
{
    const int UpdateInterval = 2;

    public void UpdateImmortality()
    {
        if (Time.Frame % UpdateInterval != 0)
            return;
        var view = camera.View;
        var bottom = Math.Max(0, view.Bottom);
        var top = Math.Min(portal.MortalZoneTop, view.Top);
        for (var i = 0; i < rows.AllRows.Count; i++)
            foreach (var block in rows.AllRows[i].Blocks)
                block.Model.IsImmortal = block.Transform.Position.Y + block.View.GetScaledRadius() <= bottom || IsAbove(block, top);
    }

    public bool AllPartsOffscreen() => !AnyLiving(block => block.View.VisibilityTracker is { IsVisible: true });

    public bool HasBallsAboveMortalZone() => AnyLiving(block => IsAbove(block, portal.MortalZoneTop));

    /// <summary>The lowest row in the portal stands exactly on the portal's edge, so rounding must not count that row as below.</summary>
    static bool IsAbove(ABallController block, float height) => block.Transform.Position.Y - block.View.GetScaledRadius() >= height - 0.01f;

    bool AnyLiving(Func<ABallController, bool> test) =>
        rows.AllRows.Any(row => row.Blocks.Exists(block => block.Model.Value > 0 && test(block)));
}
