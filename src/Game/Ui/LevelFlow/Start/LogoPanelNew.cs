/*
 * Shows the logo or the level's title over the menu and, on PlayLevelStart, runs an animation that
 * hands control back in two steps. The clip's first event calls onReadyForHud and sends the
 * level's icon towards the HUD, and its second calls onFinish. A press, the time-out or the
 * closing of the panel can end the start early, and they all go through OnFinishAnim. The two
 * callback fields hold the state: each is cleared before it is called, so that it runs once and in
 * order.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Hud.Counters;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Decorations;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>The banner at the top of the menu. When a level starts without an intro, the level's icon flies to the HUD.</summary>
[OnLayer(ScreenLayer.Hud, order: 20)]
public sealed class LogoPanelNew : GameScreen
{
    const string DefaultAnim = "Idle";
    const string DefaultLevelStartAnim = "LevelStart";
    const string BossLevelStartAnim = "BossLevelStart";
    const string MapLevelStartAnim = "MapLevelStart";
    const float FlightSeconds = 0.7f;
    /// <summary>
    /// Ends a start whose finish event does not arrive. The longest clip finishes at 0.9 + 0.7 =
    /// 1.6 seconds, well before this.
    /// </summary>
    const float TimeOutSeconds = 4;
    const float IconSize = 300;
    /// <summary>
    /// This is a position, not a size: the icon's y from the centre. The special name sits 250
    /// lower, at 380 - 250 = 130.
    /// </summary>
    const float IconHeight = 380;

    Element banner = null!;
    Picture logo = null!;
    LevelTitleView title = null!;
    Element hardLevelGroup = null!;
    Picture levelTypeIcon = null!;
    Label specialLevelNameText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelTypeViewDatabase levelTypeViewDatabase = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    Action? onReadyForHudCallback;
    /// <summary>
    /// It is set from PlayLevelStart until OnFinishAnim, and so marks a start in progress for
    /// OnOpened and OnUpdate.
    /// </summary>
    Action? onFinishCallback;
    Tween flight;
    Tween timeOut;
    int startFrame;

    protected override Element Sketch() =>
        Stack(
                banner = Column(
                        logo = Icon("ui/logo")
                            .Sized(780, 364)
                            .Also(it =>
                                it.Object.Add<ShineAnimationUI>(shine =>
                                {
                                    shine.MinDelay = 1.5f;
                                    shine.MaxDelay = 2;
                                })
                            ),
                        title = Insert<LevelTitleView>().Wide(SideButtonsHolderPanel.WidthBetween),
                        hardLevelGroup = HardLevelBadge().Hidden()
                    )
                    .Gaps(16)
                    .Pin(Anchor.Top, y: 190),
                specialLevelNameText = Shout().Wide(1000).Straddle(Anchor.Center, y: IconHeight - 250),
                levelTypeIcon = Icon("level/default", IconSize).Straddle(Anchor.Center, y: IconHeight)
            )
            .Also(_ => Animate());

    internal static Element HardLevelBadge() => Sticker("red", Icon("ui/warning", 56), Strong("HARD_LEVEL")).Pad(32, 10);

    internal void PlayLevelStart(Action onReadyForHud, Action onFinish)
    {
        RefreshLevelIconAndName();
        flight.Kill();
        // An earlier flight may have left the icon shrunk and away from its place, so both are
        // restored before the clip scales it in.
        levelTypeIcon.Sized(IconSize, IconSize).Box.Position = new(0, IconHeight);
        Animator!.Play(StartAnimOf(levelManager.Model?.Parameters.LevelType));
        onReadyForHudCallback = onReadyForHud;
        onFinishCallback = onFinish;
        // A press in this same frame, such as the one that started the level, must not skip the
        // animation.
        startFrame = Time.Frame;
        timeOut.Kill();
        timeOut = Tween.After(TimeOutSeconds, OnFinishAnim).OnRealTime().TiedTo(Object);
    }

    internal void SetShowHardLevel(bool isOn, bool immediate)
    {
        if (isOn)
            hardLevelGroup.Arrive(Motions.ArriveSeconds);
        else if (immediate)
            hardLevelGroup.Hidden();
        else
            hardLevelGroup.Leave();
    }

    internal void RefreshHardLevel()
    {
        // Acts only on a difference, so that repeated refreshes don't replay the badge's motion.
        if (hardLevelGroup.IsShown != levelManager.IsUpcomingLevelHard())
            SetShowHardLevel(!hardLevelGroup.IsShown, immediate: false);
    }

    internal void RefreshTexts()
    {
        if (mapEventManager?.IsMapOpened == true)
        {
            UI_Close();
            return;
        }
        // At the first start, the logo replaces the level's number and the best score.
        logo.IsShown = tutorialManager.IsFirstStart;
        title.IsShown = !tutorialManager.IsFirstStart;
        // With the tutorial config enabled, level 1 shows no score and level 2 does. With it
        // disabled, the score is shown at every level.
        title.Refresh(showsScore: !remoteConfigsManager.FtueTutorialConfig.IsEnabled || levelManager.LevelNumber > 1);
    }

    /// <summary>
    /// Without a current level or an entry for it in the database, the icon and the name stay as
    /// they are.
    /// </summary>
    internal void RefreshLevelIconAndName()
    {
        if (levelManager.Model is not { } level || levelTypeViewDatabase.GetInfoForLevel(level) is not { } info)
            return;
        levelTypeIcon.Sprite = info.ScoreIcon;
        if (!string.IsNullOrWhiteSpace(info.SpecialNameKey))
            specialLevelNameText.Say(info.SpecialNameKey);
    }

    public override void Sample()
    {
        title.Sample();
        SetShowHardLevel(true, immediate: false);
    }

    protected override void OnOpening() => SetShowHardLevel(levelManager.IsUpcomingLevelHard(), immediate: true);

    protected override void OnOpened()
    {
        // The idle pose would cut off the start animation, and with it the event that starts the level.
        if (onFinishCallback is null)
            Animator!.Play(DefaultAnim);
        Animator!.Evaluate();
        RefreshTexts();
    }

    protected override void OnClosing()
    {
        SetShowHardLevel(false, immediate: true);
        // Whoever started the level still waits for the callbacks, so a start in progress is
        // completed before the panel goes.
        OnFinishAnim();
    }

    protected override void OnUpdate()
    {
        // The banner's layer lies above the pages of the other tabs, so the banner has to be hidden there.
        CanvasGroup.Alpha = UIManager.GetScreen<StorePanel>()?.IsPageShown == true || UIManager.IsVisible<LeagueMenuTabPopup>() ? 0 : 1;
        if (onFinishCallback is not null && Input.WentDown && Time.Frame > startFrame)
            OnFinishAnim();
    }

    /// <summary>
    /// The order of the cases matters: a map event level gets its own animation even if its traits
    /// include a grand entrance.
    /// </summary>
    static string StartAnimOf(LevelType? type) =>
        type switch
        {
            LevelType.MapEvent => MapLevelStartAnim,
            _ when LevelTraits.Of(type).HasGrandEntrance => BossLevelStartAnim,
            _ => DefaultLevelStartAnim,
        };

    /// <summary>
    /// Runs after the sketch's elements are made, because the clips take the banner, the icon and
    /// the name as their targets.
    /// </summary>
    void Animate()
    {
        Animator = Object.Add<Animator>(it => it.OnRealTime = true);
        Animator.State(
            DefaultAnim,
            new AnimationClip()
                .Fade(banner, (0, 0), (0.15f, 1))
                .Scale(banner, (0, 0.7f), (0.3f, 1, Ease.OutBack))
                .Scale(levelTypeIcon, (0, 0))
                .Scale(specialLevelNameText, (0, 0))
        );
        Animator.State(DefaultLevelStartAnim, StartClip(flyAt: 0.3f).Scale(specialLevelNameText, (0, 0)));
        Animator.State(BossLevelStartAnim, NamedStartClip(flyAt: 0.9f));
        Animator.State(MapLevelStartAnim, NamedStartClip(flyAt: 0.6f));
        // The clips raise these events by name, so the names here must match those in StartClip.
        Animator.On(nameof(OnReadyForHudAnim), OnReadyForHudAnim);
        Animator.On(nameof(OnFinishAnim), OnFinishAnim);
    }

    /// <summary>
    /// The finish event comes one flight after the HUD event, so that the icon can land first. With
    /// flyAt 0.3, they come at 0.3 and 1.0 seconds.
    /// </summary>
    AnimationClip StartClip(float flyAt) =>
        new AnimationClip()
            .Fade(banner, (0, 1), (0.15f, 0))
            .Scale(levelTypeIcon, (0.05f, 0), (0.3f, 1, Ease.OutBack))
            .Event(flyAt, nameof(OnReadyForHudAnim))
            .Event(flyAt + FlightSeconds, nameof(OnFinishAnim));

    /// <summary>
    /// The name is fully grown at 0.35 seconds and shrinks from flyAt on, so flyAt must be later
    /// than 0.35. With 0.9, the name is gone at 1.05.
    /// </summary>
    AnimationClip NamedStartClip(float flyAt) =>
        StartClip(flyAt).Scale(specialLevelNameText, (0.1f, 0), (0.35f, 1, Ease.OutBack), (flyAt, 1), (flyAt + 0.15f, 0));

    /// <summary>
    /// Reached from the clip's event and from OnFinishAnim. The second call finds no callback and
    /// returns, so the flight isn't started again.
    /// </summary>
    void OnReadyForHudAnim()
    {
        if (onReadyForHudCallback is not { } callback)
            return;
        onReadyForHudCallback = null;
        callback();
        var from = levelTypeIcon.Transform.LocalPosition;
        flight = Tween.Value(0, 1, FlightSeconds, part => Fly(from, part)).Ease(Ease.OutCubic).OnRealTime().Late().TiedTo(Object);
    }

    // The goal is looked up at every step, because the HUD slides in meanwhile.
    void Fly(Vector3 from, float part)
    {
        // The goal is converted into the space of the icon's parent, because the start point is a
        // local position too.
        var goal = levelTypeIcon.Transform.Parent!.PointToLocal(inventoryHudController.ScoreTransform.Position);
        float size = float.Lerp(IconSize, LevelScoreInventoryViewNew.IconSize, part);
        levelTypeIcon.Sized(size, size).Transform.LocalPosition = Vector3.Lerp(from, goal, part);
    }

    void OnFinishAnim()
    {
        if (onFinishCallback is not { } callback)
            return;
        onFinishCallback = null;
        // On an early finish, the HUD callback may still be due and has to come before the final
        // one.
        OnReadyForHudAnim();
        timeOut.Kill();
        // This must follow OnReadyForHudAnim, which may just have started a flight that is no
        // longer wanted.
        flight.Kill();
        callback();
    }
}
