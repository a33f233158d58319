namespace Tumbrix.Gameplay.Balls;

/// <summary>The addresses of the templates of balls, blocks and standard bullets, and the colours of balls.</summary>
public sealed class PrefabReferences
{
    [Names(AssetKind.Template)]
    public string BallPrefab = "";

    [Names(AssetKind.Template)]
    public string BubbleBallPrefab = "";

    [Names(AssetKind.Template)]
    public string GlassBallPrefab = "";

    [Names(AssetKind.Template)]
    public string PowerUpBallPrefab = "";

    [Names(AssetKind.Template)]
    public string PowerUpCoinBallPrefab = "";

    [Names(AssetKind.Template)]
    public string PowerUpDiamondBallPrefab = "";

    [Names(AssetKind.Template)]
    public string[] DragonBallPrefabs = [];

    [Names(AssetKind.Template)]
    public string SnakeBallPrefab = "";

    [Names(AssetKind.Template)]
    public string[] BlockPrefabs = [];

    [Names(AssetKind.Template)]
    public string BubbleBlockPrefab = "";

    [Names(AssetKind.Template)]
    public string PowerUpCoinBlockPrefab = "";

    [Names(AssetKind.Template)]
    public string BulletPrefab = "";

    [Names(AssetKind.Template)]
    public string BulletBoostedPrefab = "";

    /// <summary>The colour of the strongest balls. The weakest balls have <see cref="BallColorStep5"/>.</summary>
    public Color BallColorStep1;
    public Color BallColorStep2;
    public Color BallColorStep3;
    public Color BallColorStep4;
    public Color BallColorStep5;

    /// <summary>Returns the colour for the ball's hit points. Power-up balls have their own colours.</summary>
    public Color GetBallColor(BallModel model, float redColorAfter) =>
        model.BallType == BallType.PowerUp ? PowerUpColorHelper.GetPowerUpColor(model) : GetValueColor(model.Value, redColorAfter);

    public Color GetValueColor(long value, float redColorAfter)
    {
        if (value >= redColorAfter)
            return BallColorStep1;
        ReadOnlySpan<Color> scale = [BallColorStep5, BallColorStep4, BallColorStep3, BallColorStep2, BallColorStep1];
        var place = Mathf.InverseLerp(0, redColorAfter, value) * 4;
        var step = Math.Min((int)place, 3);
        return Color.Lerp(scale[step], scale[step + 1], place - step);
    }
}
