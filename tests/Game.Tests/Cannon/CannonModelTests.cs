/*
 * Checks the limits and change events of a cannon's health on the bare model, starting at 900 of
 * 1000.
 */
using Tumbrix.Gameplay.Cannon;

namespace Tumbrix.Game.Tests.Cannon;

public sealed class CannonModelTests
{
    readonly CannonModel cannon = new(CannonType.Main, 900, 1000, -1);
    readonly List<(float, float, float)> changes = [];

    public CannonModelTests() => cannon.OnHealthChanged += (old, now, full) => changes.Add((old, now, full));

    [Fact]
    public void Health_stays_in_range_and_only_changes_are_told()
    {
        // Setting the same 900 reports nothing. The restore stops at 1000 and -5 becomes 0, which
        // leaves two events.
        cannon.Health = 900;
        cannon.RestoreHealth(0.5f, useEvent: true);
        cannon.Health = -5;

        Assert.Equal([(900, 1000, 1000), (1000, 0, 1000)], changes);
    }

    [Fact]
    public void A_silent_restore_may_pass_the_full_health()
    {
        // Adds half of the full health, 900 + 500, without a cap.
        cannon.RestoreHealth(0.5f, useEvent: false);

        Assert.Equal(1400, cannon.Health);
        Assert.Empty(changes);
    }
}
