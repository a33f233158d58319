/*
 * Shows an army power on a plate, with a name and an online dot below it. The constructor builds
 * the parts once, and Show refills them. PlateColor can repaint the plate afterwards, but the next
 * Show overwrites that colour.
 */
namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The label under a castle or an outpost: the owner's army power and name.</summary>
sealed class MapHoldingInfoPanel
{
    readonly MapPlate plate;
    readonly Image onlineMark;
    readonly Text nameText;

    public MapHoldingInfoPanel(SceneObject node, float y)
    {
        Object = node.Group("Label", MapLayers.Labels, y).Nearer(7);
        plate = MapPlate.On(Object, size: 72, "currency/army");
        nameText = Object.Words("Name", 0, -0.9f, 58);
        // A name is shown literally, so markup typed into it has no effect.
        nameText.IsRich = false;
        onlineMark = nameText.Object.Picture("map/dot");
    }

    public SceneObject Object { get; }

    public bool IsNameShown
    {
        set => nameText.Object.IsActive = value;
    }

    public Color PlateColor
    {
        set => plate.Color = value;
    }

    /// <param name="isOnline">Null for owners who get no online mark.</param>
    public void Show(string name, SuperNumber armyPower, Color color, bool? isOnline)
    {
        plate.Color = color;
        plate.Words.Value = armyPower.ToLine();
        nameText.Value = name;
        onlineMark.Object.IsActive = isOnline is not null;
        onlineMark.Color = isOnline == true ? Green : Grey;
        // The dot sits 0.3 units beyond half the name's width, so the name must be set before it
        // is measured.
        onlineMark.Transform.LocalPosition = new(-nameText.PreferredSize().X / Renderer.PixelsPerUnit / 2 - 0.3f, 0, 0);
    }
}
