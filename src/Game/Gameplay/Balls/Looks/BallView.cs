using Tumbrix.Gameplay.Balls.Spawning;
using Tumbrix.Gameplay.Drops.Rules;

namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>A ball with a number, which tells how much damage the ball can take.</summary>
public class BallView : ASpriteBallView
{
    /// <summary>The diameters of the four sizes, in world units.</summary>
    static readonly float[] Diameters = [1.1264f, 1.6896f, 2.5344f, 3.3792f];

    /// <summary>The offset that draws the number over the things that cling to the ball, but under the next ball.</summary>
    internal const int NumberOrder = BodyOrders + ClingingOrders;

    [Given]
    public HitPulse Pulse = null!;
    public Text? Label;
    public int LabelSortingOrderOffset = 2;
    public bool ChangeTextColor = true;

    /// <summary>The styles that the label can have. The first is the usual one.</summary>
    public TextStyle[] LabelMaterials = [TextStyle.Outlined];

    /// <summary>Parts that keep their own colours, such as the gloss.</summary>
    public ColoredSprite[] Overlays = [];

    /// <summary>In a bubble, the picture of what it carries.</summary>
    public ColoredSprite? ExtraSprite;

    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    bool changeTextColorValue;
    (int Min, int Max) orders;
    bool isInitialized;

    public override Color Color => Pulse.Tint ?? base.Color;
    public override (int Min, int Max) MinMaxSortingOrders => orders;
    public override int ClingingOrder => orders.Min + BodyOrders;

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        if (isInitialized)
            return;
        changeTextColorValue = ChangeTextColor;
        ChangeBallColorValue = ChangeBallColor;
        SetTextMaterial(0);
        ShowOverlays(true);
        Refresh();
        RefreshSize();
        RefreshDropView();
        RefreshSortingOrder();
        isInitialized = true;
    }

    public override void Refresh()
    {
        Label?.StopBlinking();
        Label?.ShowValue(Model.Value);
        if (changeTextColorValue)
            Label?.Color = Color.White;
        if (ChangeBallColorValue)
            Pulse.Tint = ValueColor;
    }

    /// <summary>A bubble always has the smallest size.</summary>
    void RefreshSize() =>
        Transform.LocalScale = new(Diameters.ElementAtOrLast(Model.BallType == BallType.Bubble ? 0 : Model.Level) / MainSprite.Rect.Width);

    public override void RefreshDropView()
    {
        if (Model is not { BallType: BallType.Bubble, Drops: { } drops } || ExtraSprite?.Renderer is not Image picture)
            return;
        picture.Sprite = drops.Select(drop => levelDropTypeCollection.GetInfo(drop.Type)?.Sprite).OfType<Sprite>().FirstOrDefault()
            ?? picture.Sprite;
    }

    public override void RefreshSortingOrder()
    {
        orders = (int.MaxValue, int.MinValue);
        foreach (var part in ColoredSprites)
            Sort(part.Renderer, part.SortingOrderOffset);
        foreach (var part in Overlays)
            Sort(part.Renderer, part.SortingOrderOffset);
        if (ExtraSprite != null)
            Sort(ExtraSprite.Renderer, ExtraSprite.SortingOrderOffset);
        if (Label != null)
            Sort(Label, LabelSortingOrderOffset);
    }

    public override void SetBallColor(Color ballColor)
    {
        Pulse.Tint = null;
        base.SetBallColor(ballColor);
    }

    public override void ShakeOnHit(bool isCriticalDamage) => Pulse.Play(isCriticalDamage);

    public override void AnimateCannonHit()
    {
        if (ChangeBallColorValue)
            Label?.BlinkRed(0.3f);
    }

    /// <summary>Sets the number's colour for the rest of this ball's life.</summary>
    public virtual void SetTextColor(Color textColor)
    {
        changeTextColorValue = false;
        Label?.Color = textColor;
    }

    public virtual void SetTextMaterial(int id)
    {
        if (LabelMaterials.ElementAtOrDefault(id) is { } style)
            Label?.Style = style;
    }

    /// <summary>Shows a flat picture in place of the glossy ball.</summary>
    public void Disguise(Sprite look)
    {
        MainSprite.Sprite = look;
        ShowOverlays(false);
    }

    protected override void OnDisable()
    {
        Label?.StopBlinking();
        isInitialized = false;
    }

    void ShowOverlays(bool isShown)
    {
        foreach (var part in Overlays)
            part.Renderer.IsEnabled = isShown;
    }

    void Sort(Renderer renderer, int offset)
    {
        renderer.Order = Order + BallSortingOrderController.GetSizeOffset(Model.Level) + offset;
        orders = (Math.Min(orders.Min, renderer.Order), Math.Max(orders.Max, renderer.Order));
    }
}
