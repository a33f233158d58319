namespace Tumbrix.Forge.Drawing;

/// <summary>Draws in the game's style, with dark outlines. x runs right, y runs down, and angles are clockwise in degrees.</summary>
sealed class Pen(SKCanvas canvas)
{
    public SKCanvas Canvas => canvas;

    public void Fill(Figure figure, SKColor colour) => Fill(figure, Solid(colour));

    public void Fill(Figure figure, SKPaint paint)
    {
        using (paint)
            canvas.DrawPath(figure.Path, paint);
    }

    /// <summary>Fills with a gradient from the figure's top to its bottom.</summary>
    public void Fade(Figure figure, params SKColor[] stops) => Fill(figure, Down(figure.Bounds.Top, figure.Bounds.Bottom, stops));

    public void Line(Figure figure, SKColor colour, float width) => Fill(figure, Stroke(colour, width));

    public void Dot(float x, float y, float radius, SKColor colour) => Fill(Circle(x, y, radius), colour);

    /// <summary>A thick line with the outline around it.</summary>
    public void Rod(Figure figure, SKColor colour, float width, float outline = 3)
    {
        Line(figure, Ink, width + outline * 2);
        Line(figure, colour, width);
    }

    /// <summary>Draws a solid body with an outline, a vertical gradient, a light upper rim and a shaded lower rim.</summary>
    public void Body(Figure figure, SKColor colour, float outline = 3)
    {
        Line(figure, Ink, outline * 2);
        Fade(figure, colour.Shade(.3f), colour, colour.Shade(-.22f));
        Rim(figure, colour.Shade(-.6f).Alpha(.3f), -outline * 1.3f);
        Rim(figure, White.Alpha(.5f), outline);
    }

    /// <summary>An upright cylinder: like a body, but lit from the side.</summary>
    public void Tube(Figure figure, SKColor colour, float outline = 3)
    {
        var bounds = figure.Bounds;
        Line(figure, Ink, outline * 2);
        Fill(
            figure,
            Across(
                bounds.Left,
                bounds.Right,
                colour.Shade(-.15f),
                colour.Shade(.5f),
                colour.Shade(.05f),
                colour.Shade(-.2f),
                colour.Shade(-.45f)
            )
        );
        Rim(figure, White.Alpha(.4f), outline * .8f);
    }

    /// <summary>Colours the inside of a figure's upper edge, or of its lower edge for a negative depth.</summary>
    public void Rim(Figure figure, SKColor colour, float depth)
    {
        using var inside = Inside(figure);
        using var shifted = new SKPath(figure.Path);
        shifted.Transform(SKMatrix.CreateTranslation(0, depth));
        canvas.ClipPath(shifted, SKClipOperation.Difference, antialias: true);
        canvas.DrawColor(colour, SKBlendMode.SrcOver);
    }

    public void Gloss(Figure figure, float strength = .7f) => Fade(figure, White.Alpha(strength), White.Alpha(strength * .1f));

    /// <summary>A soft round blob of light or shadow. Its height is multiplied by <paramref name="squash"/>.</summary>
    public void Glow(float x, float y, float radius, SKColor colour, float squash = 1)
    {
        using var place = At(x, y);
        canvas.Scale(1, squash);
        float alpha = colour.Alpha / 255f;
        Fill(
            Circle(0, 0, radius),
            Radial(0, 0, radius, [colour, colour.Alpha(alpha * .6f), colour.Alpha(alpha * .16f), colour.Alpha(0)], [0, .4f, .75f, 1])
        );
    }

    public void Rivet(float x, float y, float radius = 3)
    {
        Dot(x, y, radius, Ink.Alpha(.7f));
        Dot(x - radius * .2f, y - radius * .25f, radius * .5f, White.Alpha(.85f));
    }

    /// <summary>A lit lamp or gem.</summary>
    public void Lamp(float x, float y, float radius, SKColor colour)
    {
        Dot(x, y, radius + Math.Min(2.5f, radius * .4f), Ink);
        Fill(
            Circle(x, y, radius),
            Radial(x - radius * .2f, y - radius * .3f, radius * 1.3f, [White, colour.Shade(.3f), colour, colour.Shade(-.25f)])
        );
    }

    public void Twinkle(float x, float y, float radius)
    {
        using var place = At(x, y, radius / 10);
        Fill("M0 -10Q1.2 -1.2 10 0Q1.2 1.2 0 10Q-1.2 1.2 -10 0Q-1.2 -1.2 0 -10Z", White);
    }

    /// <summary>Moves, turns and scales what is drawn in the scope.</summary>
    public Scope At(float x, float y, float scale = 1, float turn = 0)
    {
        var scope = new Scope(canvas, canvas.Save());
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(scale);
        return scope;
    }

    /// <summary>Draws something at another place.</summary>
    public void Put(Action<Pen> draw, float x, float y, float scale = 1, float turn = 0)
    {
        using var place = At(x, y, scale, turn);
        draw(this);
    }

    public Scope Inside(Figure figure)
    {
        var scope = new Scope(canvas, canvas.Save());
        canvas.ClipPath(figure.Path, antialias: true);
        return scope;
    }

    public Scope Blurred(float radius) => Layer(new() { ImageFilter = SKImageFilter.CreateBlur(radius, radius) });

    /// <summary>Tints what is drawn in the scope. The colour's alpha says how strongly.</summary>
    public Scope Tinted(SKColor colour) => Layer(new() { ColorFilter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcATop) });

    /// <summary>Turns what is drawn in the scope into a plain white shape, a little smaller than the drawing.</summary>
    public Scope Silhouette() =>
        Layer(
            new()
            {
                ImageFilter = SKImageFilter.CreateErode(1.2f, 1.2f),
                ColorFilter = SKColorFilter.CreateBlendMode(White, SKBlendMode.SrcIn),
            }
        );

    /// <summary>Turns what is drawn in the scope into ink: the darker a colour, the more opaque the ink. White vanishes.</summary>
    public Scope InkAlone()
    {
        float thickness = 255f / (255 - Ink.Green);
        float[] darkness =
        [
            .. new float[] { 0, 0, 0, 0, Ink.Red / 255f },
            .. new float[] { 0, 0, 0, 0, Ink.Green / 255f },
            .. new float[] { 0, 0, 0, 0, Ink.Blue / 255f },
            .. new float[] { 0, -thickness, 0, 0, thickness },
        ];
        var scope = Layer(new() { ColorFilter = SKColorFilter.CreateColorMatrix(darkness) });
        canvas.DrawColor(White);
        return scope;
    }

    /// <summary>Draws something and its mirror image about x = 0.</summary>
    public void Mirrored(Action draw)
    {
        draw();
        using var place = At(0, 0);
        canvas.Scale(-1, 1);
        draw();
    }

    /// <summary>Draws something several times, turned evenly about the origin.</summary>
    public void Around(int count, Action draw)
    {
        for (int i = 0; i < count; i++)
        {
            using var turned = At(0, 0, turn: i * 360f / count);
            draw();
        }
    }

    Scope Layer(SKPaint paint)
    {
        using (paint)
            return new(canvas, canvas.SaveLayer(paint));
    }

    public readonly struct Scope(SKCanvas canvas, int depth) : IDisposable
    {
        public void Dispose() => canvas.RestoreToCount(depth);
    }
}
