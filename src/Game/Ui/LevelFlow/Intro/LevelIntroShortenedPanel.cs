namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>The short intro for another try at a level: only the curtain with the game's logo.</summary>
[OnLayer(ScreenLayer.Panels, order: 80, LoadOnDemand = true)]
sealed class LevelIntroShortenedPanel : LevelIntroPanelBase
{
    protected override Element Sketch() =>
        Insert<IntroCurtain>().With(Icon("ui/logo").Sized(780, 364)).Also(curtain => Script(curtain, leaveAt: SweepSeconds + 0.08f));

    public override void Sample() => Pose(SweepSeconds);
}
