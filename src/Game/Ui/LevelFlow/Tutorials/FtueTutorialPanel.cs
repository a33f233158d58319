using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Transitions;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Shows how to play. A press starts the level.</summary>
[OnLayer(ScreenLayer.Panels, order: 30, LoadOnDemand = true)]
public sealed class FtueTutorialPanel : GameScreen
{
    Picture goal = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    protected override Element Sketch()
    {
        Object.Add<UnblockingFade>(fade => fade.OnlyCloses = true);
        return Stack(
            PlayButton.Everywhere(),
            goal = Board(Row(Rule("cannon/default-1", "TUTORIAL_SHOOT"), Rule("level/default", "TUTORIAL_DODGE")))
                .Wide(900)
                .Pin(Anchor.Center, y: 120),
            Insert<DragLesson>().Cover()
        );
    }

    protected override void OnOpening()
    {
        // The panel also opens after an advert in later levels, when the player already knows the goal.
        goal.IsShown = levelManager.LevelNumber == 1;
        if (goal.IsShown)
            goal.Arrive();
    }

    static Element Rule(string icon, string key) => Column(Icon(icon, 220), Strong(key)).Gaps(8).Wide(390);
}
