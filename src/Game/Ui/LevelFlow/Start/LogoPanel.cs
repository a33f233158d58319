using Tumbrix.Meta.MapEvent;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>A banner for the menu, with only the level's number and the best score.</summary>
[OnLayer(ScreenLayer.Hud, order: 20, LoadOnDemand = true)]
[Unused("the LogoPanelNew is shown")]
public sealed class LogoPanel : GameScreen
{
    LevelTitleView title = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    protected override Element Sketch() => Stack(title = Insert<LevelTitleView>().Pin(Anchor.Top, y: 190));

    public override void Sample() => title.Sample();

    protected override void OnOpened()
    {
        if (mapEventManager?.IsMapOpened == true)
            UI_Close();
    }
}
