/*
 * Turns a mood and a blink into sprites, visibility and brow angles. Both setters call Draw, and
 * only when the value changes. Whoever builds the face must therefore call Draw once after filling
 * Eyes and Brows, since setting the initial mood, Smug, changes nothing.
 */
namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

enum BossMood
{
    Smug,
    Inhaling,
    Roaring,
    Hurt,
    Furious,
    Beaten,
}

/// <summary>Shows the mood of a boss with its eyes, brows and mouth.</summary>
sealed class BossFace
{
    public List<(Image Lid, Image Sign)> Eyes { get; } = [];

    /// <summary>The parent object of the left brow is mirrored, so both brows get the same angle.</summary>
    public List<Transform> Brows { get; } = [];
    public required Image MouthOpened { get; init; }
    public required Image MouthClosed { get; init; }

    public BossMood Mood
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Draw();
        }
    }

    public bool IsBlinking
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Draw();
        }
    }

    public void Draw()
    {
        // A null mouth stands for the opened one, and a null sign leaves the eyes open. Smug takes
        // the last row.
        var (mouth, sign, browAngle, browLift) = Mood switch
        {
            BossMood.Inhaling => (null, null, 10, 0.1f),
            BossMood.Roaring => (null, null, 28, 0),
            BossMood.Hurt => ("grit", "squint", -14, 0.04f),
            BossMood.Furious => ("grit", null, 32, -0.06f),
            BossMood.Beaten => ("slack", "cross", -22, 0.1f),
            _ => ("grin", (string?)null, 18, 0f),
        };
        MouthOpened.IsEnabled = mouth == null;
        MouthClosed.IsEnabled = mouth != null;
        // The closed mouth keeps a valid sprite name even while it is hidden.
        MouthClosed.Sprite = Sprite.Named($"boss/mouth-{mouth ?? "grin"}");
        foreach (var eye in Eyes)
        {
            // A blink shows the bare lid. Hurt and Beaten already keep the lid shut, so blinking
            // changes nothing there.
            eye.Lid.IsEnabled = sign != null || IsBlinking;
            eye.Sign.IsEnabled = sign != null;
            eye.Sign.Sprite = Sprite.Named($"boss/eye-{sign ?? "squint"}");
        }
        foreach (var brow in Brows)
        {
            brow.LocalAngle = browAngle;
            brow.LocalPosition = new(0, browLift, 0);
        }
    }
}
