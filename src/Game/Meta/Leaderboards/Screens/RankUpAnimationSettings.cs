namespace Tumbrix.Meta.Leaderboards.Screens;

/// <summary>The timing of a climb: the player's row lifts, slides past the others and lands.</summary>
sealed class RankUpAnimationSettings
{
    public float ScrollDuration = 1;
    public Ease MoveEase = Ease.InOutSine;
    public Ease ScrollEase = Ease.InOutSine;
    public Ease PlaceTextEase = Ease.InOutSine;
    public Ease StarTextEase = Ease.InOutSine;
    public float PushDuration = 0.25f;
    public Ease PushEase = Ease.InOutSine;
    public float UpScaleDuration = 0.35f;
    public float UpScaleValue = 1.09f;
    public Ease UpScaleEase = Ease.InOutSine;
    public float DownScaleDuration = 0.25f;
    public float DownScaleValue = 1;
    public Ease DownScaleEase = Ease.InQuart;
    public float FinishDelay = 0.5f;
}
