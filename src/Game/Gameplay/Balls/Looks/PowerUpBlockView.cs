namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>A block with treasure in it. Cracks appear when the block is nearly broken.</summary>
sealed class PowerUpBlockView : BlockView
{
    const float OpensAt = 0.8f;

    public PowerUpBlockView() => UpdateColor = false;

    public override Color Color => Model is PowerUpBallModel ? PowerUpColorHelper.GetPowerUpColor(Model) : base.Color;

    public override void Refresh()
    {
        base.Refresh();
        if (Model.Wear >= OpensAt)
            ShowExtras(true);
    }

    /// <summary>This block is only pressed flat, never pinched.</summary>
    protected override Vector2 GetBlendWeights(float wear) => new(100 * Mathf.InverseLerp(1 - OpensAt, OpensAt, wear), 0);
}
