/*
 * Keeps a plate, its optional icon and its tap area as wide as the text on them. On builds the
 * parts, and Fit measures the text and stretches the rest. While the component is enabled, Fit
 * also runs through Graphic.Resized, so callers just set Words.
 */
namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The plate behind a number or a time on the map. It widens for a long text.</summary>
sealed class MapPlate : Component
{
    const float Scale = 1.5f;
    const float IconPlace = -0.8f;

    PickArea area = null!;
    Image back = null!;
    Image? icon;
    Text words = null!;
    float room;

    public Color Color
    {
        set => back.Color = value;
    }

    public Text Words => words;

    /// <param name="size">The size of the text, in sprite pixels.</param>
    public static MapPlate On(SceneObject label, float size, string? icon = null) =>
        label.Add<MapPlate>(plate =>
        {
            plate.area = label.Add<PickArea>(area => area.Center = new(0, 0.1f));
            plate.back = label.Picture("map/plate", scale: Scale);
            plate.back.Mode = ImageMode.Sliced;
            plate.icon = icon is null ? null : label.Picture(icon, x: IconPlace);
            plate.icon?.Area = new(0.95f);
            plate.words = label.Words("Words", icon is null ? 0 : 0.35f, 0, size);
            plate.room = icon is null ? 1.6f : 1.1f;
            plate.Fit(plate.words);
        });

    protected override void OnEnable()
    {
        Graphic.Resized += Fit;
        // Catches up with a text that changed while the component wasn't listening.
        Fit(words);
    }

    protected override void OnDisable() => Graphic.Resized -= Fit;

    void Fit(Graphic resized)
    {
        // The event also reports other graphics, including this plate's own images.
        if (resized != words)
            return;
        // Only the width beyond the room counts. Without an icon, a text of 2.2 units exceeds 1.6
        // by 0.6: the back gains 0.4, which its scale of 1.5 turns into 0.6, and the tap area
        // becomes 2.8 wide.
        var growth = MathF.Max(0, words.PreferredSize().X / Renderer.PixelsPerUnit - room);
        back.Area = back.Sprite!.Size / Renderer.PixelsPerUnit + new Vector2(growth / Scale, 0);
        icon?.Transform.LocalPosition = new(IconPlace - growth / 2, 0, 0);
        area.Size = new(2.2f + growth, 1);
    }
}
