/*
 * Draws one row and lets its owner fill it through small setters. Init has to come before
 * SetPlace, because the card's look depends on IsPlayer. A row can be filled again for another
 * place, so each setter replaces what was there before. Subclasses vary the row through Score,
 * HasFlag, Init and SetPlace.
 */
namespace Tumbrix.Meta.Leaderboards.Screens;

/// <summary>One row of a leaderboard. The first three places have their medal's colour, but the player's row is green.</summary>
public class LeaderboardItemView : View
{
    /// <summary>
    /// The list derives the distance between its rows from this, so all rows must keep to it.
    /// </summary>
    internal const float Height = 124;

    /// <summary>
    /// Indexed by place. The length also decides how many places have a medal.
    /// </summary>
    static readonly Color[] medalTints =
    [
        Color.Lerp(Yellow, White, 0.45f),
        Color.Lerp(Blue, White, 0.68f),
        Color.Lerp(Orange, White, 0.5f),
    ];

    Label nicknameText = null!;
    Picture avatarImage = null!;
    Picture flagImage = null!;

    public bool IsPlayer { get; private set; }

    protected Picture Background { get; private set; } = null!;
    protected Label PlaceText { get; private set; } = null!;
    protected Picture Medal { get; private set; } = null!;
    /// <summary>
    /// Stays null if a subclass puts something else in Score, and SetStarsCount then does nothing.
    /// </summary>
    protected Label? StarsText { get; private set; }
    protected virtual bool HasFlag => true;

    protected override Element Sketch() =>
        Background = Card(
                Stack(Medal = Icon("league/place-1", 100).Straddle(Anchor.Center, y: -3).Hidden(), PlaceText = Strong("1").InPoints(44))
                    .Sized(96, 80),
                Stack(avatarImage = Icon("avatar/0", 100), flagImage = Icon("flag/0", 44).Straddle(Anchor.BottomRight, 18, 14)),
                nicknameText = Strong().InPoints(42).Verbatim().Align(Anchor.Left).Grow(),
                Score()
            )
            .Gaps(16)
            .Pad(16, 4, 22, 12)
            .High(Height);

    public virtual void Init(bool isPlayer)
    {
        IsPlayer = isPlayer;
        flagImage.IsShown = HasFlag && !isPlayer;
    }

    /// <param name="place">0 for the leader.</param>
    public virtual void SetPlace(int place)
    {
        // Dress decides whether the medal is shown, and the next line reads that for the number's
        // colour, so the order matters.
        Dress(Background, Medal, place, IsPlayer);
        // Adding a long keeps even the largest int from overflowing.
        PlaceText.Tint(Medal.IsShown ? White : null).Show(place + 1L);
    }

    internal static bool HasMedal(int place) => place >= 0 && place < medalTints.Length;

    /// <summary>Gives a row of any ranking the card and the medal of its place.</summary>
    internal static void Dress(Picture card, Picture medal, int place, bool isPlayer)
    {
        card.Sprite = isPlayer ? "ui/card-green" : "ui/card-white";
        card.IsLight = !isPlayer;
        // White is set explicitly, so that a row that drops from place 2 to place 3 during a climb
        // loses its tint.
        card.Color = HasMedal(place) && !isPlayer ? medalTints[place] : White;
        medal.IsShown = HasMedal(place);
        // Place 0 uses the sprite league/place-1. Without a medal the sprite is left alone, so no
        // sprite is asked for beyond the third.
        if (medal.IsShown)
            medal.Sprite = $"league/place-{place + 1}";
    }

    internal void SetNickname(string nickname) => nicknameText.Text = nickname;

    internal void SetStarsCount(int stars) => StarsText?.Show(stars);

    internal void SetAvatar(string sprite) => avatarImage.Sprite = sprite;

    internal void SetFlag(string sprite) => flagImage.Sprite = sprite;

    public override void Sample()
    {
        this.Wide(860).Init(isPlayer: false);
        SetPlace(1);
        SetNickname("CannonQueen");
        SetStarsCount(42);
    }

    /// <summary>What stands at the row's right end.</summary>
    protected virtual Element Score() => StarsText = Strong("0").InPoints(44).AtLeast(110);
}
