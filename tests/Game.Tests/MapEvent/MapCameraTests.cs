/*
 * Checks that the wheel zooms gradually, keeps the map point under the pointer in place, and stops
 * at both ends.
 */
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Game.Tests.MapEvent;

public sealed class MapCameraTests : MapTest
{
    MapCameraController MapCamera => Game.Get<MapCameraController>();

    [Fact]
    public void The_wheel_zooms_smoothly_about_the_pointer_from_one_end_to_the_other()
    {
        Join();
        Vector2 pointer = new(200, 1100);
        InputQueue.Move(pointer);
        Driver.Step();
        var under = MapCamera.ScreenPositionToMapPoint(pointer);
        var before = MapCamera.ZoomCurrent;

        InputQueue.Wheel(-1);
        Driver.Step();
        Assert.InRange(MapCamera.ZoomCurrent / before, 1.01f, 1.1f);
        Driver.Wait(0.5f);
        var notch = MapCamera.ZoomCurrent / before;
        Assert.Equal(0, Vector3.Distance(under, MapCamera.ScreenPositionToMapPoint(pointer)), tolerance: 0.05f);

        InputQueue.Wheel(20);
        Driver.Wait(1);
        var nearest = MapCamera.ZoomCurrent;
        InputQueue.Wheel(-20);
        Driver.Wait(1);
        // One notch multiplies the zoom by a fixed factor, so the logarithm to that base counts
        // notches: the whole range takes 6 to 8, and the 20 turned each way surely reach both
        // ends.
        Assert.InRange(Math.Log(MapCamera.ZoomCurrent / nearest, notch), 6, 8);
    }
}
