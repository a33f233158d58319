/*
 * Offers an image template for any sprite that Sprite.Find knows, and null for other names. The
 * coin has its own address because it also carries a CoinView.
 */
using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Gameplay.Fx.Flights;

/// <summary>Makes the images that fly to a counter.</summary>
[Templates]
static class FlyingTemplates
{
    const float Width = 0.6f;

    [Shelf("Flying")]
    public static Template? Find(string name) =>
        Sprite.Find(name) is { } sprite ? new Template<Image>(name, root => Piece(root, sprite)) : null;

    [Address("Flying/Coin")]
    public static Image Coin(SceneObject root)
    {
        root.Add<CoinView>();
        return Piece(root, Sprite.Named(CoinView.Faces[0]));
    }

    static Image Piece(SceneObject root, Sprite sprite) =>
        root.Add<Image>(image =>
        {
            image.Sprite = sprite;
            // Keeps the sprite's proportions: a size of 2 by 3 becomes 0.6 by 0.9.
            image.Area = sprite.Size * Width / sprite.Size.X;
        });
}
