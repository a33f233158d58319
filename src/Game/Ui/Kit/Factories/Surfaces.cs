namespace Tumbrix.Ui.Kit.Factories;

/// <summary>
/// Backgrounds for other elements. Colours are given by name: red, orange, yellow, green, cyan, blue, purple, pink, grey.
/// </summary>
public static class Surfaces
{
    /// <summary>The body of a popup: a column under a ribbon with its title. <c>OnClose</c> adds a close button.</summary>
    public static Panel Panel(string title, params ReadOnlySpan<Element> children) =>
        Insert<Panel>().Titled(title).Wide(960).With(children);

    /// <summary>A panel without a title, for what is shown over the play field.</summary>
    public static Picture Board(params ReadOnlySpan<Element> children) =>
        Surface("ui/panel", isLight: true).Lined(Axis.Y).Pad(48, 40, 48, 46).With(children);

    /// <summary>A light row as wide as there is room.</summary>
    public static Picture Card(params ReadOnlySpan<Element> children) => Surface("ui/card", isLight: true).Carded(children);

    /// <summary>A card in the given colour, which can also be "dark".</summary>
    public static Picture Card(string colour, params ReadOnlySpan<Element> children) => Surface($"ui/card-{colour}").Carded(children);

    /// <summary>A light card whose children form a column, for grids and rows of choices.</summary>
    public static Picture Tile(params ReadOnlySpan<Element> children) => Surface("ui/card", isLight: true).Tiled(children);

    public static Picture Tile(string colour, params ReadOnlySpan<Element> children) => Surface($"ui/card-{colour}").Tiled(children);

    /// <summary>A column on a surface that looks sunk into the panel.</summary>
    public static Picture Well(params ReadOnlySpan<Element> children) => Surface("ui/well", isLight: true).Sunken(children);

    public static Picture DarkWell(params ReadOnlySpan<Element> children) => Surface("ui/well-dark").Sunken(children);

    /// <summary>A small dark row, for example for a timer or an amount.</summary>
    public static Picture Pill(params ReadOnlySpan<Element> children) =>
        Surface("ui/pill").Lined(Axis.X).Gaps(10).Pad(24, 6).AtLeast(height: 64).With(children);

    /// <summary>A ribbon for a heading.</summary>
    public static Picture Ribbon(string colour, params ReadOnlySpan<Element> children) =>
        Surface($"ui/ribbon-{colour}").Lined(Axis.X).Gaps(12).Pad(76, 12, 76, 34).High(132).AtLeast(420).With(children);

    /// <summary>A small coloured label: NEW, -50%.</summary>
    public static Picture Sticker(string colour, params ReadOnlySpan<Element> children) =>
        Surface($"ui/badge-{colour}").Lined(Axis.X).Gaps(6).Pad(18, 6).AtLeast(56, 56).With(children);

    /// <summary>A speech bubble. Its tail points down at first.</summary>
    public static Bubble Bubble(params ReadOnlySpan<Element> children) => Insert<Bubble>().With(children);

    /// <summary>The body of a short message that comes and goes.</summary>
    public static Picture Toast(params ReadOnlySpan<Element> children) => Card("dark", children).Pad(48, 30).Wide(900);

    /// <summary>A dark, half-transparent sheet that covers its parent and keeps taps from whatever is behind it.</summary>
    public static Picture Shade(Action? tap = null)
    {
        var shade = Surface("").Named("Shade").Tint(Dusk).Cover().Solid();
        return tap is null ? shade : shade.OnTap(tap);
    }

    /// <summary>The blue wall behind a page. It hides the level.</summary>
    public static Picture Backdrop() => Surface("ui/backdrop").Cover().Solid().With(Pattern());

    /// <summary>Faint stars and rings that cover the whole parent.</summary>
    public static Picture Pattern(float alpha = 0.05f, float inset = 0) =>
        Surface("ui/pattern").Tint(White.WithAlpha(alpha)).Cover(inset).Also(it => it.Image.Mode = ImageMode.Tiled);

    /// <summary>A frame that marks its parent as chosen. It is hidden at first.</summary>
    public static Picture Rim() => Surface("ui/rim").Cover(-6).Hidden();

    /// <summary>A thin line between the parts of a column.</summary>
    public static Picture Divider() => Surface("ui/rounded").Tint(Slate.WithAlpha(0.35f)).High(4).FullWidth();

    /// <summary>Any sprite, stretched behind the children that <c>With</c> adds.</summary>
    public static Picture Surface(string sprite, bool isLight = false)
    {
        var surface = Workbench.New<Picture>("Surface").Grow(0);
        surface.Sprite = sprite;
        surface.IsLight = isLight;
        surface.Image.Mode = ImageMode.Sliced;
        return surface;
    }

    static Picture Carded(this Picture card, ReadOnlySpan<Element> children) =>
        card.Lined(Axis.X).Pad(28, 22, 28, 28).FullWidth().With(children);

    static Picture Tiled(this Picture tile, ReadOnlySpan<Element> children) =>
        tile.Lined(Axis.Y).Gaps(10).Pad(18, 18, 18, 24).With(children);

    static Picture Sunken(this Picture well, ReadOnlySpan<Element> children) =>
        well.Lined(Axis.Y).Pad(Sizes.Gap).FullWidth().With(children);
}
