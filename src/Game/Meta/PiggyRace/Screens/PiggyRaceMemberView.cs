/*
 * Draws one racer from layered parts: trail, disc, avatar and place plate. Each setter changes its
 * own parts, so the owning list can call them in any order and reuse a view for another racer.
 */
using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>A racer on a stage's track. The player is larger, stands on green and leaves a trail.</summary>
sealed class PiggyRaceMemberView : View
{
    const float BotScale = 0.8f;

    Element basePivot = null!;
    Element playerDisc = null!;
    Picture avatarImg = null!;
    Picture placePlate = null!;
    Label placeText = null!;
    Particles trailFxBalls = null!;

    /// <summary>
    /// No place is -1, so the first SetPlace writes the text.
    /// </summary>
    int shownPlace = -1;

    protected override Element Sketch() =>
        basePivot = Stack(
                Stack().Straddle(Anchor.Center).Also(it => trailFxBalls = it.Object.Spray("piggy-trail")),
                playerDisc = Icon("ui/round-green", 128).Straddle(Anchor.Center, y: -2),
                avatarImg = Icon("avatar/0", 100),
                placePlate = Sticker("blue", placeText = Small("1").InPoints(36)).Pad(10, 0).Straddle(Anchor.Bottom, y: -4)
            )
            .Sized(100, 100);

    public void SetAvatar(string avatar) => avatarImg.Sprite = avatar;

    public void SetPlace(int place)
    {
        // Places count from 0, so place 0 reads 1. A replay calls this every frame, and the check
        // avoids rewriting an unchanged text.
        if (place != shownPlace)
            placeText.Show(place + 1);
        shownPlace = place;
    }

    /// <summary>
    /// Sets every part for both cases, because a reused view may have belonged to the player
    /// before.
    /// </summary>
    public void SetAsPlayer(bool isPlayer)
    {
        basePivot.Transform.LocalScale = new(isPlayer ? 1 : BotScale);
        playerDisc.IsShown = isPlayer;
        placePlate.Sprite = isPlayer ? "ui/badge-green" : "ui/badge-blue";
    }

    /// <summary>
    /// Called repeatedly while the player moves, so a trail that is already playing is left to run.
    /// </summary>
    public void SetTrail(bool isOn)
    {
        if (!isOn)
            trailFxBalls.Stop();
        else if (!trailFxBalls.IsPlaying)
            trailFxBalls.Play();
    }
}
