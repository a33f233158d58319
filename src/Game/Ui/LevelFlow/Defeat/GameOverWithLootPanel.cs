/*
 * Puts the loot list below the summary that DefeatScreen builds. Opening shows the list as a loss
 * and hands it Leave as its finish callback, since the shade has no tap action here; OnClosed
 * hides the list again.
 */
using Tumbrix.Ui.LevelFlow.Loot;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>The screen after a lost level, with a list of the level's loot.</summary>
[OnLayer(ScreenLayer.Panels, order: 60, LoadOnDemand = true)]
[Unused("the GameOverPanel is shown")]
sealed class GameOverWithLootPanel : DefeatScreen
{
    LevelLootView levelLootView = null!;

    protected override Element Sketch() =>
        Stack(Shade().Cover(-200), Column(Summary(), levelLootView = Insert<LevelLootView>().Hidden()).Pad(0, 120, 0, 0));

    public override void Sample()
    {
        base.Sample();
        levelLootView.Sample();
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        levelLootView.Show(new(IsWin: false, OnFinish: Leave));
    }

    protected override void OnClosed() => levelLootView.Hide();
}
