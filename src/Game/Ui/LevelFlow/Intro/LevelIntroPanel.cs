using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Ui.LevelFlow.Start;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>The full intro: shows the kind of level and the player's cannon.</summary>
[OnLayer(ScreenLayer.Panels, order: 80, LoadOnDemand = true)]
public class LevelIntroPanel : LevelIntroPanelBase
{
    protected const float EmblemY = -10;
    const float CannonY = -520;
    const float CannonYInField = -523;

    IntroCurtain curtain = null!;
    Picture rays = null!;
    LogoIntroView logoIntroView = null!;
    Picture levelTypeImage = null!;
    Picture cannonImage = null!;
    Element cannonShadow = null!;
    Element skillWarningContainer = null!;
    Element battleButtonContainer = null!;
    Button battleButton = null!;

    [Inject]
    readonly LevelTypeViewDatabase levelTypeViewDatabase = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    protected virtual float LeaveAt => 1.05f;

    /// <summary>The picture of the level's kind, with rays of light behind it.</summary>
    protected Element Emblem { get; private set; } = null!;

    LevelIntroCannonSpriteDatabase CannonSprites => field ??= ContentData.Load<LevelIntroCannonSpriteDatabase>();

    protected override Element Sketch() =>
        Stack(
                curtain = Insert<IntroCurtain>()
                    .Cover()
                    .With(
                        Emblem = Stack(rays = Rays(1700, Blue).Faded(0.7f), levelTypeImage = Icon("level/default", 740))
                            .Straddle(Anchor.Center, y: EmblemY),
                        logoIntroView = Insert<LogoIntroView>().Pin(Anchor.Top, y: 140),
                        cannonShadow = Surface("fx/glow").Tint(Dusk).Sized(400, 80).Straddle(Anchor.Center, y: -645),
                        cannonImage = Icon("cannon/default-1", 260).Straddle(Anchor.Center, y: CannonY),
                        skillWarningContainer = Pill(Icon("ui/warning", 56), Text("LEVEL_WITHOUT_PERKS"))
                            .Pin(Anchor.Bottom, y: 208)
                            .Hidden()
                    ),
                battleButtonContainer = StartButtonPanel.InPlace(battleButton = StartButtonPanel.Face().Solid(false))
            )
            .Also(_ => Script(curtain, LeaveAt).Add("Entrance", Entrance()).Add("Landing", Landing()));

    public override void Sample()
    {
        Properties = new() { WeaponId = 1, LevelType = LevelType.BossEight };
        OnOpening();
        skillWarningContainer.IsShown = true;
        Pose(0.9f);
    }

    protected override void OnOpening()
    {
        var show = Properties ?? new();
        levelTypeImage.Sprite = levelTypeViewDatabase.GetInfoForLevel(show.LevelType)?.TransitionIcon ?? levelTypeImage.Sprite;
        rays.Tint(show.LevelType.IsBoss() ? Red : Blue);
        cannonImage.Sprite = show.IsCharacter
            ? CannonSprites.Character
            : show.Livery ?? CannonSprites.SpriteOf(show.WeaponId, show.IsMaxTier);
        battleButtonContainer.IsShown = !show.HideBattleButton && show.LevelType != LevelType.MapEvent;
        skillWarningContainer.IsShown = levelManager.Model?.Parameters.UsePerks == false && perksManager.IsMinLevelPassed;
        logoIntroView.Show(show.LevelType);
    }

    /// <summary>When the curtain leaves, the picture of the cannon lands exactly on the real cannon in the field.</summary>
    AnimationClip Landing() =>
        new AnimationClip()
            .MoveY(cannonImage, (LeaveAt, CannonY), (LeaveAt + SweepSeconds, CannonYInField - IntroCurtain.Travel, Ease.InCubic))
            .Scale(cannonImage, (LeaveAt, 1), (LeaveAt + SweepSeconds, 0.75f))
            .Fade(cannonShadow, (LeaveAt, 1), (LeaveAt + SweepSeconds / 3, 0));

    AnimationClip Entrance() =>
        new AnimationClip()
            .Scale(battleButton, (0, 1), (0.06f, 1.1f), (0.2f, 0, Ease.InQuad))
            .Scale(levelTypeImage, (0.15f, 0), (0.42f, 1, Ease.OutBack))
            .MoveX(cannonImage, (0.1f, -800), (0.42f, 0, Ease.OutBack))
            .Track(part => logoIntroView.Wave.AnimationProgress = part, (0.15f, 0), (0.65f, 1, Ease.Linear));
}
