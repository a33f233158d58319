/*
 * Draws a tab from one number, `selection`, which runs from 0 at rest to 1 when selected. Select
 * glides that number to its goal or sets it at once, and both ways end in Show, which works out
 * sizes, position and fading and raises Moved. Widths must be set by the owner, since the width
 * starts as zero.
 */
namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A tab's icon and name. The selected tab is wider and has a larger icon. A locked tab has a grey icon with a padlock.</summary>
sealed class NavBarForegroundItem : View
{
    const float Height = 200;
    const float MinSize = 120;
    const float MaxSize = 184;
    const float RestingHeight = 90;
    const float SelectedHeight = 152;

    static readonly Material WhiteRim = Material.Contour.Variant().Set("Width", 5).Set("Rim", Color.Clear);

    Element emblem = null!;
    Picture rim = null!;
    Picture image = null!;
    Picture lockMarker = null!;

    Tween glide;
    float selection;

    /// <summary>Raised when the tab's layout changes, with a value from 0 for a resting tab to 1 for the selected one.</summary>
    public event Action<float>? Moved;

    public Label Caption { get; private set; } = null!;

    /// <summary>
    /// Setting the widths lays the tab out again at its present `selection`, so it works in the
    /// middle of a glide too.
    /// </summary>
    public (float Resting, float Selected) Widths
    {
        get;
        set
        {
            field = value;
            Show(selection);
        }
    }

    public string Sprite
    {
        set => image.Sprite = rim.Sprite = value;
    }

    public bool IsLocked
    {
        get => lockMarker.IsShown;
        set
        {
            lockMarker.IsShown = value;
            image.Greyed(value);
        }
    }

    protected override Element Sketch() =>
        Stack(
            emblem = Stack(
                    rim = Icon("nav/battle").Cover().Also(it => it.Image.Material = WhiteRim),
                    image = Icon("nav/battle").Cover(),
                    lockMarker = Icon("ui/lock", 56).Straddle(Anchor.Center, 26, -22).Hidden()
                )
                .Straddle(Anchor.Bottom),
            Caption = Strong().Sized(280, 60).Pin(Anchor.Bottom, y: 14)
        );

    public NavBarForegroundItem Showing(string icon, string key)
    {
        Sprite = icon;
        Caption.Say(key);
        return this;
    }

    public void Select(bool isSelected, float seconds)
    {
        float goal = isSelected ? 1 : 0;
        // A running glide would go on calling Show and overwrite the new goal. The next one starts
        // from the current `selection`, so a tab deselected at 0.4 shrinks from there without a
        // jump.
        glide.Kill();
        if (seconds > 0)
            glide = Tween.Value(selection, goal, seconds, Show).OnRealTime().TiedTo(Object);
        else
            Show(goal);
    }

    public void Shake() => emblem.Deny();

    public override void Sample() => Showing("nav/battle", "NAVBAR_BATTLE").Select(true, 0);

    void Show(float part)
    {
        selection = part;
        // Halfway, at 0.5, the icon is 152 wide and sits at 121.
        float size = float.Lerp(MinSize, MaxSize, part);
        emblem.Sized(size, size).Box.Position = new(0, float.Lerp(RestingHeight, SelectedHeight, part));
        // At exactly 0 the name is hidden, not just transparent.
        Caption.Hidden(part == 0).Faded(part);
        this.Sized(float.Lerp(Widths.Resting, Widths.Selected, part), Height);
        Moved?.Invoke(part);
    }
}
