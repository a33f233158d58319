namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>A picture that a camera draws into, and that an image can show through its <see cref="Sprite"/>.</summary>
public sealed class RenderTarget
{
    public RenderTarget(int width, int height) => Sprite = new Sprite("target", new Blank(width, height), new Rect(0, 0, width, height));

    public Sprite Sprite { get; }
    public Vector2 Size => Sprite.Size;

    sealed class Blank(int width, int height) : Sheet(width, height)
    {
        public override byte[][] ReadLevels() => [];
    }
}
