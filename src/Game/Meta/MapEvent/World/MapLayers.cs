namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The order in which the map is drawn, within the default sorting layer. Equal orders are drawn from far to near.</summary>
static class MapLayers
{
    public const int Land = -50;
    public const int Territories = -40;
    public const int Props = -30;
    public const int Routes = -20;
    public const int Nodes = -10;
    public const int Labels = -8;
    public const int Marchers = -6;
    public const int Pins = -4;
}
