/*
 * Builds each drop's scene object in code, one addressed method per template. These methods choose
 * a drop class, an icon and a colour, and pass them down to Loot or Bubbled, directly or through
 * Treasure and Charge. Both end in Bare, which prepares the root with its layer, sorting, collider
 * and drop component. The pictures go under a child called "Look", so they can be scaled without
 * changing the collider on the root. Charge finds that child by its name, so it can do so only
 * after Bubbled has run.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>How the drops look: loot is a bare icon, and a drop that acts in the level lies in a shining bubble.</summary>
[Templates]
static class DropTemplates
{
    /// <summary>This drawing order puts drops in front of drones and gadgets.</summary>
    const int Foremost = 1000;
    /// <summary>
    /// The width that Loot assumes for an icon at scale 1. Loot does not measure the sprite, so a
    /// wider sprite gives a wider drop.
    /// </summary>
    const float IconWidth = 0.72f;
    /// <summary>
    /// Treasure uses this for the collider and, through Loot, for the size of the icon. Coins pass
    /// a smaller radius.
    /// </summary>
    const float LootRadius = 0.33f;
    /// <summary>
    /// The collider, the inner layers of the bubble and the trail of a charge all follow this
    /// radius, so they change together.
    /// </summary>
    const float BubbleRadius = 0.52f;

    [Address("Drops/Coin")]
    public static ADrop Coin(SceneObject root)
    {
        var coin = Loot<CoinDrop>(root, CoinView.Faces[0], radius: 0.27f);
        // Loot has already created the icon, and the view must sit on the icon's own object to
        // change its face.
        coin.CoinView = coin.Icon.Object.Add<CoinView>();
        coin.BounceSoundName = "CoinBounce";
        coin.Icon.Object.Add<DropSpin>(spin => spin.Drop = coin);
        return coin;
    }

    [Address("Drops/Diamond")]
    public static ADrop Diamond(SceneObject root) => Treasure<DiamondDrop>(root, "currency/diamond");

    [Address("Drops/Star")]
    public static ADrop Star(SceneObject root) => Treasure<StarDrop>(root, "currency/star");

    [Address("Drops/Cup")]
    public static ADrop Cup(SceneObject root) => Treasure<CupDrop>(root, "currency/cup");

    [Address("Drops/Metal")]
    public static ADrop Metal(SceneObject root) => Treasure<MapMetalDrop>(root, "currency/metal");

    [Address("Drops/Shard")]
    public static ADrop Shard(SceneObject root) => Treasure<ShardDrop>(root, "currency/shard");

    [Address("Drops/PowerUp")]
    public static ADrop PowerUp(SceneObject root) => Bubbled<PowerUpDrop>(root, "powerup/ghost", new(1, 0.86f, 0.25f));

    [Address("Drops/BridgeRepairKit")]
    public static ADrop RepairKit(SceneObject root) => Bubbled<BridgeRepairKitDrop>(root, "powerup/repair", new(0.5f, 1, 0.4f));

    [Address("Drops/Item")]
    public static ADrop Item(SceneObject root) => Bubbled<ItemDrop>(root, "weapon/cannon", new(1, 0.6f, 0.2f));

    [Address("Drops/Perk")]
    public static ADrop Perk(SceneObject root) => Bubbled<PerkDrop>(root, "perk/extra-damage", new(0.8f, 0.5f, 1));

    [Address("Drops/BfgCharge")]
    public static ADrop BfgCharge(SceneObject root) => Charge(root, "drop_BFG", BounceDropType.BFG, "weapon/bfg", new(0.8f, 0.5f, 1));

    [Address("Drops/LaserCharge")]
    public static ADrop LaserCharge(SceneObject root) =>
        Charge(root, "drop_Laser", BounceDropType.Laser, "weapon/laser", new(1, 0.45f, 0.7f));

    /// <summary>
    /// The order places kinds of drops among themselves: coins get 1000, treasures 1001 and bubbles
    /// 1002, so a bubble is drawn over a coin. FadePower keeps a blinking drop at an alpha of 0.25
    /// or more.
    /// </summary>
    static T Bare<T>(SceneObject root, float radius, int order)
        where T : ADrop, new()
    {
        root.Layer = Layers.Drop;
        root.Add<SortGroup>(group => group.Order = Foremost + order);
        var drop = root.Add<T>();
        drop.CircleCollider = root.Add<CircleCollider>(circle => circle.Radius = radius);
        drop.Lifetime.FadePower = 0.25f;
        return drop;
    }

    static T Loot<T>(SceneObject root, string icon, float radius, int order = 0)
        where T : ADrop, new()
    {
        var drop = Bare<T>(root, radius, order);
        var look = root.Child("Look");
        // The icon becomes 2.1 radii wide, a little more than the collider. For a radius of 0.33
        // the scale is 2.1 * 0.33 / 0.72 = 0.96.
        look.Transform.LocalScale = new(2.1f * radius / IconWidth);
        drop.Icon = look.Child("Icon").Add<Image>(image => image.Sprite = Sprite.Named(icon));
        return drop;
    }

    static T Treasure<T>(SceneObject root, string icon)
        where T : ADrop, new()
    {
        var drop = Loot<T>(root, icon, LootRadius, order: 1);
        // The twinkle hangs on the root and not on the look, so the scale of the icon does not
        // affect it.
        root.Child("Twinkle").Spray("loot-twinkle");
        return drop;
    }

    static T Bubbled<T>(SceneObject root, string icon, Color shine)
        where T : ADrop, new()
    {
        var drop = Bare<T>(root, BubbleRadius, order: 2);
        // DropPulse works on the body, while Charge hands out the look above it. With two
        // transforms, the pulse and the movement of the look do not overwrite each other.
        var body = root.Child("Look").Child("Body");
        var rays = Layer(body, "Rays", "fx/rays", width: 2.5f, shine);
        Layer(body, "Glow", "fx/glow", width: 2, shine);
        // The outline is 2.2 * 0.52 = 1.144 wide and the backing 1.04, which leaves a dark rim of
        // about 0.05 all round.
        Layer(body, "Outline", "fx/circle", width: 2.2f * BubbleRadius, new(0.12f, 0.14f, 0.33f));
        Layer(body, "Backing", "fx/circle", width: 2 * BubbleRadius, shine);
        Layer(body, "Bubble", "ball/bubble", width: 2 * BubbleRadius, Color.White);
        drop.Icon = Layer(body, "Icon", icon, width: 1.45f * BubbleRadius, Color.White);
        body.Add<DropPulse>(pulse => pulse.Rays = rays.Transform);
        root.Child("Twinkle").Spray("bubble-twinkle");
        return drop;
    }

    static BounceDrop Charge(SceneObject root, string id, BounceDropType type, string icon, Color shine)
    {
        var trail = root.Child("Trail").Add<Trail>();
        trail.Width = BubbleRadius;
        trail.StartColor = shine;
        // Only the alpha differs from the start colour, so the trail fades out without a change of
        // hue.
        trail.EndColor = shine with { A = 0 };
        var drop = Bubbled<BounceDrop>(root, icon, shine);
        drop.Id = id;
        drop.BounceDropType = type;
        drop.Trail = trail;
        // For a generic drop of this mode, PickUpShow plays a flight to the ultimates gauge while
        // the level runs.
        drop.Mode = PickUpMode.MoveToChargeBar;
        drop.PickUpSoundName = "PowerUpCollected";
        // Bubbled has just made this child. If it gets another name there, the lookup returns null
        // and this line throws.
        drop.RendererTransform = root.Find("Look")!.Transform;
        return drop;
    }

    static Image Layer(SceneObject parent, string name, string sprite, float width, Color color)
    {
        var image = parent.Child(name).Add<Image>();
        image.Sprite = Sprite.Named(sprite);
        image.Color = color;
        // Sets the width in world units whatever the sprite's resolution, and the height follows
        // in proportion. With 100 pixels per unit, a 200-pixel sprite and a width of 1.04 give a
        // scale of 0.52. The sprite must be assigned before its size is read.
        image.Transform.LocalScale = new(width * Renderer.PixelsPerUnit / image.Sprite.Size.X);
        return image;
    }
}
