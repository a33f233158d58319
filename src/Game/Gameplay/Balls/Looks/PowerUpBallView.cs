using Tumbrix.Gameplay.Balls.Spawning;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>
/// The prize ball, which swells, cracks and at last trembles as it is shot open. In a snake or among falling blocks, it only cracks.
/// </summary>
public sealed class PowerUpBallView : ASpriteBallView
{
    const float SmallestScale = 0.44f;
    const float Growth = 0.66f;
    const float TremblesFrom = 0.75f;

    [Given]
    public HitPulse Pulse = null!;

    [Given]
    public Text Label = null!;

    /// <summary>The ball's pictures, from whole to nearly open.</summary>
    public Sprite[] Sprites = [];

    /// <summary>A hint at what is inside.</summary>
    public Renderer? Emblem;
    public Particles? ChangeSpriteParticleSystem;

    [Inject]
    readonly BallSortingOrderController ballSortingOrderController = null!;

    (int Min, int Max) orders;

    // From 1 to 3. The ball is drawn among the ordinary balls whose level is this number.
    int size = 1;
    (int Size, int Order) turn;
    Tween tremble;

    internal bool CanScale { get; set; } = true;
    internal bool ShowValue { get; set; }

    /// <summary>Whether the drawing order depends only on the ball's level, as in a snake.</summary>
    internal bool UseCustomSortingOrder { get; set; }
    public override Color Color => PowerUpColorHelper.GetPowerUpColor(Model);
    public override (int Min, int Max) MinMaxSortingOrders => orders;
    public override int ClingingOrder => orders.Min + 1;

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        // Otherwise the ball would vanish for a frame at each crack.
        Array.ForEach(Sprites, look => look.Prepare());
        Calm();
        ChangeBallColorValue = ChangeBallColor;
        CanScale = true;
        ShowValue = false;
        UseCustomSortingOrder = false;
        Label.Value = "?";
        turn = default;
        Refresh();
        ChangeSpriteParticleSystem?.Stop(clear: true);
    }

    public override void Refresh()
    {
        if (ShowValue)
            Label.ShowValue(Model.Value);
        MainSprite.StopBlinking();
        if (ChangeBallColorValue)
            MainSprite.Color = Color.White;
        if (CanScale)
            Grow(Model.Wear);
        Crack(Sprites[(int)MathF.Round(Model.Wear * (Sprites.Length - 1))]);
        RefreshSortingOrder();
    }

    public override void RefreshSortingOrder()
    {
        var order = UseCustomSortingOrder ? BallSortingOrderController.GetSizeOffset(Model.Level) : OrderAmongItsSize();
        (MainSprite.Order, Label.Order) = orders = (order, order + 2);
        Emblem?.Order = order + 1;
        ChangeSpriteParticleSystem?.Order = order + 1;
        if (AttachedFx.HasAttachedFx)
            SortAttachedFx(order + 3);
    }

    public override void ShakeOnHit(bool isCriticalDamage)
    {
        if (isCriticalDamage || Model.Wear < TremblesFrom)
            Pulse.Play(isCriticalDamage);
    }

    public override void AnimateCannonHit() => MainSprite.BlinkRed(0.2f);

    protected override void OnDisable() => Calm();

    // Each size has a limited range of drawing orders, so the ball takes a new order only when its size changes.
    int OrderAmongItsSize()
    {
        if (turn.Size != size)
            turn = (size, ballSortingOrderController.GetNextSortingOrder(Model.BallType, size));
        return turn.Order;
    }

    void SortAttachedFx(int order)
    {
        foreach (var effect in AttachedFx.FxObjects.OfType<FxObjectWithRendererSortingOrder>())
        {
            effect.SortFrom(order);
            foreach (var (renderer, _) in effect.RendererSortingOrder)
                orders.Max = Math.Max(orders.Max, renderer.Order);
        }
    }

    void Grow(float wear)
    {
        Transform.LocalScale = new(SmallestScale + Growth * wear);
        size =
            wear <= 0.5f ? 1
            : wear <= TremblesFrom ? 2
            : 3;
        if (size == 3 && !tremble.IsActive)
            tremble = MainSprite.Transform.ShakePosition(0.42f, 0.25f, vibrato: 160).Loops(Tween.Forever);
    }

    void Crack(Sprite look)
    {
        if (MainSprite.Sprite == look)
            return;
        MainSprite.Sprite = look;
        ChangeSpriteParticleSystem?.Play();
    }

    void Calm()
    {
        tremble.Kill();
        MainSprite.StopBlinking();
        MainSprite.Transform.LocalPosition = default;
    }
}
