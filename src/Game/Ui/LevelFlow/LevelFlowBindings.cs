using Tumbrix.Ui.LevelFlow.Defeat;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.LevelFlow.Victory;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Ui.LevelFlow;

sealed class LevelFlowBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<VignettePanelController>(42),
        New<FtueShieldController>(96),
        New<FtueHintController>(97),
        New<ArrowTutorialManager>(125).When(ArrowTutorialManager.IsNeeded),
        New<TutorialManager>(168),
        New<StartPanelController>(195),
        New<InventoryHudController>(200),
        New<ItemsChargePanelController>(201),
        New<LogoPanelController>(202),
        New<GameOverPanelController>(203),
        New<LevelCompletePanelController>(204),
        New<LevelIntroController>(211).When<LevelIntroConfig>(c => c.IsEnabled),
        New<MenuMusic>(214),
        New<LevelOutroController>(216),
    ];
}
