namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>What fills the window beside the picture: the picture's rim, mirrored, stretched, blurred and dimmed.</summary>
sealed class Surround
{
    /// <summary>How much of the picture's width or height is spread over each side.</summary>
    const float Reach = 0.08f;

    static readonly Ink nearPicture = new(Ink.Pack(new(0.5f, 0.5f, 0.58f, 1)), 0);
    static readonly Ink farAway = new(Ink.Pack(new(0.26f, 0.26f, 0.36f, 1)), 0);

    public Surround() => Blur.Set("Radius", 90);

    /// <summary>A tiny copy of the picture. Each frame is mixed in only lightly, so that a passing ball makes no flicker.</summary>
    public RenderTarget Haze { get; } = new(27, 48);

    public Material Blur { get; } = Material.Blur.Variant();

    public Vertex[] Quads { get; } = new Vertex[8];

    /// <summary>Places a quad on either side of the picture, which takes this share of the window's width and height.</summary>
    public void Arrange(Vector2 share)
    {
        bool isWide = share.X < share.Y;
        float rim = (1 - MathF.Min(share.X, share.Y)) / 2 + 0.002f;
        Side(0, outer: 0, inner: rim, edge: 0, within: Reach);
        Side(4, outer: 1, inner: 1 - rim, edge: 1, within: 1 - Reach);

        void Side(int first, float outer, float inner, float edge, float within)
        {
            for (int along = 0; along < 2; along++)
            {
                Quads[first + 2 * along] = Corner(outer, within, along, farAway);
                Quads[first + 2 * along + 1] = Corner(inner, edge, along, nearPicture);
            }
        }

        Vertex Corner(float across, float taken, float along, Ink ink) =>
            isWide ? new(new(across, along), new(taken, 1 - along), ink) : new(new(along, across), new(along, 1 - taken), ink);
    }
}
