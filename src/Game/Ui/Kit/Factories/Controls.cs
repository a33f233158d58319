namespace Tumbrix.Ui.Kit.Factories;

/// <summary>Elements that the player taps, slides or types into.</summary>
public static class Controls
{
    /// <summary>The standard button: a caption, with an optional icon and an optional price.</summary>
    public static Button Push(Purpose purpose, string key, string? icon = null) =>
        Workbench.New<Button>("Button").Pushable(purpose, key, icon);

    /// <summary>A larger button, for the one main action of a screen.</summary>
    public static Button BigPush(Purpose purpose, string key, string? icon = null) => Push(purpose, key, icon).Enlarged();

    /// <summary>A square button with nothing but an icon.</summary>
    public static Button IconPush(Purpose purpose, string icon, float size = Sizes.Target) =>
        Push(purpose, "", icon).Sized(size, size).Pad(0, 0, 0, size * 0.1f).Also(it => it.Icon.Sized(size * 0.6f, size * 0.6f));

    /// <summary>A round "i" on the upper right corner of the element to which <c>With</c> adds it.</summary>
    public static Button InfoButton() => Tappable(Stack(InfoMark(76)).Sized(Sizes.Target, Sizes.Target)).Straddle(Anchor.TopRight, 20, 20);

    /// <summary>Makes a button of anything: a card, an icon, a word.</summary>
    public static Button Tappable(Element face) => Workbench.New<Button>("Button").Wearing(face);

    public static Toggle Toggle() => Insert<Toggle>();

    public static Slider Slider() => Insert<Slider>().FullWidth();

    /// <summary>A row with one tab for each text key. The first tab is selected.</summary>
    internal static Tabs Tabs(params string[] keys) => Workbench.New<Tabs>("Tabs").Of(keys);

    /// <summary>A line to type into. While it is empty and nobody is typing, it shows the hint.</summary>
    public static TextField TextField(string hint = "") => Insert<TextField>().FullWidth().Also(it => it.Hint.Say(hint));
}
