/*
 * Checks that a tap on a visible part of a building reaches that building's node, at three zoom
 * levels. Failures are gathered in a list before the assertion, so one run names them all.
 */
using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Game.Tests.MapEvent;

public sealed class MapTapTests : MapTest
{
    [Theory]
    [InlineData(13)]
    [InlineData(20)]
    [InlineData(42)]
    public void A_building_its_plate_and_its_pin_are_one_button_and_only_what_lies_over_them_takes_their_taps(float zoom)
    {
        Join();
        RaiseCastle(30);
        Game.Get<MapCameraController>().ZoomCurrent = zoom;
        Driver.Step(2);

        List<string> deaf = [];
        foreach (var node in Map.MapView.Object.All<NodeView>())
        foreach (var (part, height) in new[] { ("Body", 1), ("Label", 0), ("Portrait", 1), ("Marker", 1), ("Timer", 0) })
        foreach (var seen in node.Object.All<SortGroup>().Where(group => group.Object.Name == part))
        {
            var taker = PickArea.At(Camera.Main!.ToScreen(seen.Transform.PointToWorld(new Vector3(0, height, 0))))?.Object;
            // With no taker this comparison is false, so a part whose point picks nothing counts
            // as deaf. A taker from another node is accepted only if it is sorted above the part.
            var isCovered = taker?.Get<SortGroup>()?.Order > seen.Order;
            if (taker?.Above<NodeView>() != node && !isCovered)
                deaf.Add($"{part} of {node.Node}: {taker?.Above<NodeView>()?.Node}");
        }
        Assert.Empty(deaf);
    }
}
