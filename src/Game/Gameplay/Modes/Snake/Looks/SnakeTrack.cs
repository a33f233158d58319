using Tumbrix.Gameplay.SpawnObjects;
using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake.Looks;

/// <summary>Shows where the snake will go: arrows run ahead of it to its burrow, red on the last stretch.</summary>
sealed class SnakeTrack : Component
{
    const float Spacing = 0.75f;
    const float Drift = 0.9f;

    /// <summary>How fast the arrows first appear along the path, in units a second.</summary>
    const float Unrolling = 45;
    const float Faintest = 0.45f;

    /// <summary>How far ahead of the head the arrows are at their faintest.</summary>
    const float Reach = 12;

    /// <summary>The burrow's drawing order. Spikes must not cover the burrow, because the player loses if the snake reaches it.</summary>
    const int BeforeSpikes = -900;
    static readonly Color Warning = Color.Hex(0xFF4A4A);

    Path path = null!;
    Image[] arrows = [];
    Image burrow = null!;
    float end;
    float dangerFrom;
    float age;

    public SnakeMoveController? Snake { get; set; }

    public static SnakeTrack Lay(Path path, float end, float dangerFrom)
    {
        var root = new SceneObject("SnakeTrack");
        return root.Add<SnakeTrack>(track =>
        {
            track.path = path;
            track.end = end;
            track.dangerFrom = dangerFrom;
            track.arrows = [.. Enumerable.Range(0, (int)(end / Spacing) + 1).Select(_ => Picture(root.Child("Arrow"), "snake/arrow"))];
            track.HideArrows();
            track.burrow = Picture(root.Child("Burrow", y: -0.12f), "snake/burrow");
            track.burrow.Order = BeforeSpikes;
            track.burrow.Transform.ScaleTo(1, 0.4f).From(0).Ease(Ease.OutBack);
        });
    }

    /// <summary>Shakes the burrow while the snake digs itself in, and draws the burrow in front of the snake.</summary>
    public void Quake()
    {
        burrow.SortingLayer = SortingLayers.Drop;
        burrow.Order = short.MaxValue;
        burrow.Transform.ShakePosition(1 / 12f, 10, vibrato: 30).Loops(Tween.Forever, LoopType.YoYo);
    }

    /// <summary>Closes the burrow when the level is over.</summary>
    public void Leave()
    {
        IsEnabled = false;
        HideArrows();
        burrow.Transform.ScaleTo(0, 0.25f).Ease(Ease.InBack).OnRealTime().OnComplete(Object.Destroy);
    }

    protected override void OnLateUpdate()
    {
        age += Time.Delta;
        var head =
            Snake is null ? 0
            : Snake.Parts is [var first, ..] ? first.Position
            : end;
        for (var i = 0; i < arrows.Length; i++)
            Show(arrows[i], i * Spacing + age * Drift % Spacing, head);
    }

    static Image Picture(SceneObject at, string sprite) => at.Paint(sprite, SortingLayers.ExtraCannon, short.MinValue + 1);

    void HideArrows()
    {
        foreach (var arrow in arrows)
            arrow.IsEnabled = false;
    }

    void Show(Image arrow, float at, float head)
    {
        var shown = Mathf.Clamp01(at - head - 1) * Mathf.Clamp01(Math.Min(end + Spacing, age * Unrolling) - at);
        arrow.IsEnabled = shown > 0;
        if (shown <= 0)
            return;
        var isDanger = at >= dangerFrom;
        var strength = isDanger ? 0.9f : Mathf.Lerp(1, Faintest, (at - head) / Reach);
        arrow.Color = (isDanger ? Warning : Color.White).WithAlpha(shown * strength);
        arrow.Transform.LocalPosition = path.At(at).XYZ;
        arrow.Transform.LocalAngle = (path.At(at + 0.2f) - path.At(at - 0.2f)).Angle;
    }
}
