using Tumbrix.Meta.Skins;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>An item as it looks now, with its stars and the frame of its tier. A locked item is grey.</summary>
public sealed class ItemPortrait : View, IPrize
{
    const float LargestStar = 60;

    static readonly string[] FrameOfTier = ["uncommon", "rare", "epic", "legendary", "mythic"];
    static readonly Color[] LightOfTier = [Green, Purple, Salmon, Yellow, Red];

    RarityFrame frame = null!;
    Picture padlock = null!;
    Picture[] stars = null!;

    [Inject]
    readonly ItemsViewInfoContainer itemsViewInfoContainer = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    protected override Element Sketch() =>
        Stack(
            frame = Framed(FrameOfTier[0], "", 196),
            padlock = Lock().Hidden(),
            Row(stars = [.. FrameOfTier.Select(_ => Icon("currency/star", 44))]).Gaps(-8).Straddle(Anchor.Bottom, y: 10)
        );

    /// <summary>The name of the frame for an item with this many stars.</summary>
    public static string FrameOf(int stars) => FrameOfTier[Math.Clamp(stars - 1, 0, FrameOfTier.Length - 1)];

    /// <summary>The colour of the glow behind an item with this many stars.</summary>
    internal static Color LightOf(int stars) => LightOfTier[Math.Clamp(stars - 1, 0, LightOfTier.Length - 1)];

    /// <summary>Sets the size of the frame and the stars, and returns the portrait.</summary>
    internal ItemPortrait OfSize(float size)
    {
        frame.Sized(size, size);
        float starSize = MathF.Min(size * 0.22f, LargestStar);
        foreach (var star in stars)
            star.Sized(starSize, starSize);
        return this;
    }

    /// <param name="skinId">A skin to try on in place of the equipped one.</param>
    internal void Show(ItemEntry entry, string? skinId = null)
    {
        var item = entry.Item;
        var look = item is null
            ? itemsViewInfoContainer.GetViewByConfig(entry.Config)
            : itemsViewInfoContainer.GetViewByItem(item, skinId ?? itemSkinsHelper.GetSkinsProvider(item)?.EquippedSkinId);
        frame.Show(item is null ? "common" : FrameOf(entry.Stars), look?.SpriteAt(entry.Stars) ?? "");
        frame.Icon.Hidden(look is null).Greyed(item is null);
        padlock.IsShown = item is null;
        foreach (var (index, star) in stars.Index())
            star.IsShown = index < entry.Stars;
    }

    public override void Sample() => frame.Show(FrameOf(5), "cannon/default-5");
}
