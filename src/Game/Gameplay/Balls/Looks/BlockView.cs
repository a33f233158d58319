namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>A falling block, which sags as it loses hit points and wobbles when it is hit.</summary>
public class BlockView : ABallView
{
    [Given]
    public Renderer MainRenderer = null!;

    /// <summary>The pictures that <see cref="ShowExtras"/> shows in place of the main one.</summary>
    public Renderer[] RenderersExtra = [];

    [Given]
    public Text Label = null!;

    [Given]
    public SortGroup SortingDepth = null!;

    [Given]
    public HitPulse Pulse = null!;

    [Given]
    public BlockShape Shape = null!;

    /// <summary>The picture of what the block carries.</summary>
    public Image? Cargo;

    /// <summary>Whether the block's colour follows its hit points.</summary>
    public bool UpdateColor = true;

    public override Color Color => Pulse.Tint ?? MainRenderer.Color;
    public override (int Min, int Max) MinMaxSortingOrders => (SortingDepth.Order, SortingDepth.Order + 1);

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        SortingDepth.Order = sortingOrder;
        ShowExtras(false);
        Refresh();
    }

    public override void Refresh()
    {
        Label.StopBlinking();
        Label.ShowValue(Model.Value);
        Shape.SetWeights(GetBlendWeights(Model.Wear));
        if (!UpdateColor)
            return;
        Pulse.Tint = ValueColor;
        foreach (var extra in RenderersExtra)
            extra.Color = Color;
    }

    public override void ShakeOnHit(bool isCriticalDamage)
    {
        Shape.Wobble();
        Pulse.Play(isCriticalDamage);
    }

    public override void AnimateCannonHit() => Label.BlinkRed(0.3f);

    /// <summary>Wobbles around the current weights, then changes to the target.</summary>
    internal void CreateBlendAnimation(Vector2 current, Vector2 target) => Shape.Blend(current, target);

    /// <summary>The first half of the damage flattens the block, the second pinches it.</summary>
    protected virtual Vector2 GetBlendWeights(float wear) =>
        100 * new Vector2(Mathf.InverseLerp(0, 0.5f, wear), Mathf.InverseLerp(0.5f, 1, wear));

    /// <summary>Shows the extra renderers in place of the main one.</summary>
    protected void ShowExtras(bool isShown)
    {
        MainRenderer.IsEnabled = !isShown;
        foreach (var extra in RenderersExtra)
            extra.IsEnabled = isShown;
    }
}
