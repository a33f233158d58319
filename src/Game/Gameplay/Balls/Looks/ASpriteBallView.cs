namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>A ball that is drawn with sprites.</summary>
public abstract class ASpriteBallView : ABallView
{
    /// <summary>Whether <see cref="ABallView.Refresh"/> may set the ball's colour.</summary>
    public bool ChangeBallColor = true;

    /// <summary>The parts that take the ball's colour. The first part is the body.</summary>
    public ColoredSprite[] ColoredSprites = [];

    /// <summary>The shape that masks the effects on the ball.</summary>
    public Sprite? MaskSprite;

    Sprite? defaultSprite;

    public Image MainSprite => (Image)ColoredSprites[0].Renderer;
    public override Color Color => MainSprite.Color;
    public override int ClingingOrder => MinMaxSortingOrders.Max + 1;

    /// <summary>Whether <see cref="ABallView.Refresh"/> may still set this ball's colour.</summary>
    protected bool ChangeBallColorValue { get; set; }

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        RestoreDefaultSprite();
    }

    public void RestoreDefaultSprite()
    {
        MainSprite.Sprite = defaultSprite;
        MainSprite.IsEnabled = true;
    }

    public virtual void SetSortingOrder(int sortingOrder)
    {
        Order = sortingOrder;
        RefreshSortingOrder();
    }

    /// <summary>Sets the colour for the rest of this ball's life.</summary>
    public virtual void SetBallColor(Color ballColor)
    {
        ChangeBallColorValue = false;
        Paint(ballColor);
    }

    /// <summary>Shows what the ball carries.</summary>
    public virtual void RefreshDropView() { }

    public virtual void RefreshSortingOrder() { }

    protected override void OnCreate() => defaultSprite = MainSprite.Sprite;

    protected void Paint(Color color)
    {
        foreach (var part in ColoredSprites)
            part.Paint(color);
    }
}
