/*
 * Shows a panel of widgets in two steps. Sketch builds the panel and keeps the two parts that need
 * more work, the grid and one button. Sample then fills the grid and disables the button, so it
 * must run after the view is built.
 */
namespace Tumbrix.Ui.Kit.Samplers;

/// <summary>For the gallery: the kit's widgets as they look on a light panel.</summary>
[Unused("for the gallery")]
sealed class PanelSampler : View
{
    Repeat<SampleTile> tiles = null!;
    Button locked = null!;

    public override bool IsFullScreen => true;

    protected override Element Sketch() =>
        Stack(
            Shade(),
            Panel(
                    "WEAPONS",
                    Tabs("Cannons", "Drones", "Shields"),
                    Scroll(tiles = Repeat<SampleTile>(columns: 4).Gaps(12)).High(540),
                    Card(
                        Framed("rare", "item/turret", 150),
                        Column(Strong("Crossbow"), Note("Level 12")).Gaps(0).Align(Anchor.Left),
                        Space(),
                        Strong("+80").Tint(Green),
                        Push(Onward, "4.5K", icon: "currency/coin")
                    ),
                    Well(Row(Icon("ui/music", 80), Slider().Show(0.6f), Toggle().Show(true), Toggle())).Pad(24, 4),
                    Text("A longer text wraps where the panel ends. Улучшить оружие, 武器を強化, 무기 강화, Geliştir."),
                    TextField("Your name"),
                    Row(
                            Push(Onward, "Upgrade").Priced("currency/diamond", "120").Grow(),
                            Push(Neutral, "Fortschritt wiederherstellen").Wide(310),
                            locked = Push(Onward, "Locked", icon: "ui/lock").Grow()
                        )
                        .Gaps(12)
                )
                .OnClose(() => { })
        );

    public override void Sample()
    {
        // Disabling repaints the button, so it turns grey although its purpose is Onward.
        locked.IsInteractable = false;
        // Sorting before taking twelve makes the choice independent of the order in which the
        // names are listed. With fewer matches, the grid gets fewer tiles.
        string[] icons = [.. Sprite.Names.Where(name => name.StartsWith("perk/", StringComparison.Ordinal)).Order().Take(12)];
        // The counts repeat as 0, 7, 14, so neighbouring tiles show an empty bar, 7/20 and 14/20.
        tiles.Fill(icons, (tile, icon, index) => tile.Show(icon, index * 7 % 21));
    }
}
