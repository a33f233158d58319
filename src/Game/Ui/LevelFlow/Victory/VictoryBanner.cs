using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>Shows stars, a title and a line such as "Level 14 cleared".</summary>
sealed class VictoryBanner : View
{
    const float FirstStarAt = 0.15f;
    const float StarToStar = 0.16f;

    /// <summary>The banners on the screen, including those that are fading.</summary>
    internal static readonly List<VictoryBanner> Shown = [];

    Picture rays = null!;
    Picture[] stars = [];
    Label title = null!;
    Element infoRibbon = null!;
    Label infoText = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    Sequence show;

    protected override Element Sketch()
    {
        stars = [Star(160, 16), Star(214, 0), Star(160, -16)];
        return Column(
                Stack(rays = Rays(1150), Row(stars).Gaps(0).Align(Anchor.Bottom)),
                title = Shout("VICTORY"),
                infoRibbon = Ribbon("green", infoText = Heading())
            )
            .Gaps(4)
            // The banner is still there when the menu arrives, so it has to fit between the side buttons.
            .Wide(SideButtonsHolderPanel.WidthBetween);

        static Picture Star(float size, float tilt) => Icon("currency/star", size).Tilted(tilt);
    }

    public void Play()
    {
        bool isMapLevel = levelManager.Model?.Parameters.LevelType == LevelType.MapEvent;
        // The level number has already been raised, except after a battle on the map.
        infoText.Say(isMapLevel ? "BATTLE_WON" : "LEVEL_CLEARED", levelManager.LevelNumber - 1);
        rays.Arrive();
        title.Arrive();
        infoRibbon.Arrive(2 * Motions.Stagger);
        show = Tween.Sequence().OnRealTime().TiedTo(Object);
        // Each star sounds a whole tone higher than the star before.
        foreach (var (turn, star) in stars.Index())
            Pop(star, FirstStarAt + turn * StarToStar, pitch: MathF.Pow(2, turn / 6f));
    }

    public override void Sample() => infoText.Say("LEVEL_CLEARED", 14);

    protected override void OnEnable() => Shown.Add(this);

    protected override void OnDisable()
    {
        Shown.Remove(this);
        show.Kill();
    }

    void Pop(Picture star, float at, float pitch)
    {
        star.Arrive(at).Ease(Ease.OutBack, strength: 4);
        show.InsertCallback(at, () => audioManager.PlaySound("Star", pitch));
    }
}
