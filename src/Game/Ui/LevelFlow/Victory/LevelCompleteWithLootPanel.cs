using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>The screen of a won level that lists its loot and can offer a bonus on it.</summary>
[OnLayer(ScreenLayer.Panels, order: 20, LoadOnDemand = true)]
sealed class LevelCompleteWithLootPanel : VictoryScreen, IPreparedAtStart
{
    LevelLootView levelLootView = null!;

    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<LevelLootConfig>().IsEnabled;

    protected override Element Sketch() => Celebration(Progress(), Space(24), levelLootView = Insert<LevelLootView>().Hidden());

    public override void Sample()
    {
        base.Sample();
        Fade.IsShown = true;
        levelLootView.Sample();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Fade.FadeIn();
        levelLootView.Show(new(IsWin: true, OnFinish: AfterLoot));
    }

    protected override void OnClosed()
    {
        base.OnClosed();
        levelLootView.Hide();
    }

    void AfterLoot()
    {
        // The list is shrunk and not hidden, because hiding it would take claimed loot out of the counters again.
        levelLootView.Scale(0, Motions.LeaveSeconds);
        AfterOffer();
    }
}
