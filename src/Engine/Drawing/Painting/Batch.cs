namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>What all the quads of one call to the graphics card have in common.</summary>
/// <param name="Region">The texture coordinates of the sprite, for the shaders that ask for them.</param>
/// <param name="Frame">The part of view space that fills the target.</param>
/// <param name="Clip">The part of view space that may be drawn on.</param>
/// <param name="MaskDepth">How many masks a pixel must lie in to be drawn.</param>
record struct Batch(
    Sheet Sheet,
    Material Material,
    Vector4 Region,
    Rect Frame,
    Rect Clip,
    MaskStep MaskStep = MaskStep.None,
    int MaskDepth = 0
);

/// <summary>What quads do with the mask: ignore it, narrow it to a shape, cut a shape out of it, or draw only inside it.</summary>
enum MaskStep
{
    None,
    Include,
    Exclude,
    Test,
}
