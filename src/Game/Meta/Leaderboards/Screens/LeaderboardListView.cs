/*
 * Shows a copy of a table as a scrolling list and plays the player's climb in it. SetMembers must
 * come first, since it sets the rows and the player's final index. The layout is held in a few
 * numbers: the scroll offset, the player's slot, and the position and size of the gap between the
 * rivals. The climb animates these numbers, and PlaceRows turns them into positions on every late
 * update. Places follow shownIndex, so they change while the player's row passes the rivals.
 */
using Tumbrix.Meta.Leagues;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Leaderboards.Screens;

/// <summary>
/// The rows of a leaderboard. Only rivals in or next to the visible part have a row. The player's row stays at the edge instead of
/// scrolling away. Rivals are numbered without the player's row.
/// </summary>
public class LeaderboardListView : View
{
    const float Pitch = LeaderboardItemView.Height + 10;

    /// <summary>The room at each side of the list, so that the player's row is not cut off when it is enlarged.</summary>
    const float Overhang = 40;
    /// <summary>
    /// The scroll area reaches 40 beyond the list at each side, so a margin of 50 leaves the rows
    /// 10 inside the list's own edge.
    /// </summary>
    const float SideMargin = Overhang + 10;

    internal RankUpAnimationSettings RankUpAnim { get; } = new();

    Scroll itemScroll = null!;
    Element content = null!;
    Element rivals = null!;
    Element blocker = null!;
    Sparks sparks = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    // The list keeps a copy, because a refresh changes the table itself.
    LeaderboardItem[] members = [];
    int topPlace;
    int playerIndex;

    /// <summary>The index whose place the player's row shows. It changes during a climb.</summary>
    int shownIndex;
    /// <summary>
    /// Rivals from this number on are moved down by gapSize rows, which makes room for the player.
    /// At rest the size is 1 and the gap is at the player's index.
    /// </summary>
    int gapIndex;
    float gapSize;
    float playerSlot;
    Sequence climb;
    Routine? rankUp;

    /// <summary>Raised when the player taps the list during a climb.</summary>
    public event Action? Hurried;

    public bool IsRankUpPlaying { get; private set; }
    public LeaderboardItemView PlayerItem { get; private set; } = null!;

    /// <summary>The rows that exist, from the top.</summary>
    internal IEnumerable<LeaderboardItemView> SpawnedItems =>
        Window.Rows.Values.Append(PlayerItem).OrderByDescending(row => row.Box.Position.Y);

    RowWindow<LeaderboardItemView> Window => field ??= new(() => Hung(NewRow(rivals.Transform)), ShowRival);
    ScrollView Scroller => itemScroll.Scroller;
    float SightHeight => itemScroll.Box.Rect.Height;

    protected override Element Sketch()
    {
        var sketch = Stack(
                itemScroll = Scroll(content = Stack(rivals = Stack().Cover()).FullWidth())
                    .Free()
                    .Also(it => it.Box.Stretch(new(-Overhang, 0, -Overhang, 0))),
                blocker = Stack().Cover().OnTap(() => Hurried?.Invoke()).Hidden()
            )
            .Even();
        // Hangs in the content and not among the rivals, because the window of rivals neither
        // creates nor numbers it.
        PlayerItem = Hung(NewRow(content.Transform)).With(sparks = Sparks()).Hidden();
        return sketch;
    }

    public void SetMembers(LeaderboardTable table)
    {
        members = [.. table.Members];
        topPlace = table.TopPlace;
        playerIndex = shownIndex = table.PlayerIndex;
        content.High(members.Length * Pitch);
        PlayerItem.Hidden(members.Length == 0).Rest();
        // Also undoes the half-finished layout that a stopped climb leaves behind. It comes before
        // Repaint, which places the rows by these numbers.
        RestAt(playerIndex);
        Repaint();
    }

    public void ScrollToPlayer() => ScrollTo(playerIndex);

    /// <param name="previousIndex">The index of the row from which the climb starts.</param>
    /// <param name="canBeginAnimation">The climb waits until this returns true.</param>
    /// <param name="onPreFinish">Called as the row lands.</param>
    public void PlayRankUpAnimation(
        int previousIndex,
        int previousStars,
        int currentStars,
        AnimationAccelerator? accelerator = null,
        Action? onFinish = null,
        Func<bool>? canBeginAnimation = null,
        Action? onPreFinish = null
    )
    {
        StopRankUpAnimation();
        // The index may come from the longer table of another tier, so it is kept within this
        // list. The inner Max gives 0 for an empty list, where Clamp would otherwise throw.
        int from = Math.Clamp(previousIndex, 0, Math.Max(0, members.Length - 1));
        IsRankUpPlaying = blocker.IsShown = true;
        RestAt(from);
        ShowPlaces(from);
        PlayerItem.SetStarsCount(previousStars);
        rankUp = Start(Play());

        IEnumerator<Wait> Play()
        {
            ScrollTo(from);
            yield return Wait.Until(canBeginAnimation ?? (() => true));
            // Repeated, since the scroll position or the layout may have changed during the wait.
            ScrollTo(from);
            climb = Climb(from, previousStars, currentStars)
                .AppendCallback(() => onPreFinish?.Invoke())
                .AppendInterval(RankUpAnim.FinishDelay);
            accelerator?.RegisterTween(climb);
            // The player may have sped things up before this sequence existed, so it takes over
            // the present speed.
            climb.TimeScale = accelerator?.TimeScale ?? 1;
            yield return climb.Done;
            // Cleared before the callback, so that a new climb started by onFinish keeps its own
            // state.
            IsRankUpPlaying = blocker.IsShown = false;
            onFinish?.Invoke();
        }
    }

    /// <summary>Stops the climb where it is, without running a callback.</summary>
    public void StopRankUpAnimation()
    {
        IsRankUpPlaying = blocker.IsShown = false;
        rankUp?.Stop();
        climb.Kill();
    }

    public override void Sample() => this.Sized(860, 1100).SetMembers(SampleTables.Of(rows: 30, playerIndex: 4));

    protected virtual LeaderboardItemView NewRow(Transform parent) => Views.Make<LeaderboardItemView>(parent);

    protected virtual void CreateItemForMember(LeaderboardItemView row, LeaderboardItem member, int place, bool isPlayer)
    {
        // Init comes first, because SetPlace reads IsPlayer.
        row.Init(isPlayer);
        row.SetPlace(place);
        row.SetNickname(LeaguesUtils.GetPlayerName(member.Nickname));
        row.SetAvatar(member.Avatar);
        row.SetFlag(member.Flag);
        row.SetStarsCount(member.StarsCount);
    }

    protected void Repaint()
    {
        Window.Clear();
        // An empty list has no player's row to fill. Otherwise the row shows the place of
        // shownIndex, which differs from the player's own index during a climb.
        if (members.Length > 0)
            CreateItemForMember(PlayerItem, members[playerIndex], topPlace + shownIndex, isPlayer: true);
        PlaceRows();
    }

    protected override void OnLateUpdate() => PlaceRows();

    static LeaderboardItemView Hung(LeaderboardItemView row)
    {
        var box = row.Free().High(LeaderboardItemView.Height).Box;
        box.AnchorMin = Anchor.TopLeft;
        box.AnchorMax = Anchor.TopRight;
        box.Pivot = Anchor.Center;
        // The anchors span the parent's width, so the width here is a difference: the row is 100
        // narrower than the content.
        box.Size = new(-2 * SideMargin, LeaderboardItemView.Height);
        return row;
    }

    static void Put(Element row, float slot)
    {
        // The pivot is the row's centre and y points up, so slot 0 is at -67 and slot 2 at -335.
        // This runs for each row on every late update, so a position is written only if it has
        // changed.
        if (new Vector2(0, -(slot + 0.5f) * Pitch) is var position && row.Box.Position != position)
            row.Box.Position = position;
    }

    Sequence Climb(int from, int previousStars, int currentStars)
    {
        // The row grows, travels and shrinks again. In a climb from 6 to 2, the gap at 6 closes
        // while the row travels. Then the gap is moved to 2, which nobody sees because its size is
        // 0, and it opens as the row lands. The offset, the place and the stars run beside the
        // journey, each with its own easing.
        var look = RankUpAnim;
        float seconds = look.ScrollDuration;
        return Tween
            .Sequence()
            .Append(PlayerItem.Transform.ScaleTo(look.UpScaleValue, look.UpScaleDuration).Ease(look.UpScaleEase))
            .AppendCallback(() => audioManager.PlaySound("Climb"))
            .Append(Tween.Value(from, playerIndex, seconds, slot => playerSlot = slot).Ease(look.MoveEase))
            .Join(Tween.Value(1, 0, look.PushDuration, size => gapSize = size).Ease(look.PushEase))
            .Join(Tween.Value(OffsetOf(from), OffsetOf(playerIndex), seconds, offset => Scroller.Offset = offset).Ease(look.ScrollEase))
            .Join(Tween.Value(from, playerIndex, seconds, row => ShowPlaces(Mathf.RoundToInt(row))).Ease(look.PlaceTextEase))
            .Join(
                Tween
                    .Value(previousStars, currentStars, seconds, stars => PlayerItem.SetStarsCount(Mathf.RoundToInt(stars)))
                    .Ease(look.StarTextEase)
            )
            .AppendCallback(() => gapIndex = playerIndex)
            .Append(PlayerItem.Transform.ScaleTo(look.DownScaleValue, look.DownScaleDuration).Ease(look.DownScaleEase))
            .Join(Tween.Value(0, 1, look.PushDuration, size => gapSize = size).Ease(look.PushEase))
            .AppendCallback(Land)
            .OnRealTime()
            .TiedTo(Object);
    }

    void Land()
    {
        // Sets the exact final layout, whatever the last tween values were.
        RestAt(playerIndex);
        audioManager.PlaySound("ClimbLand");
        sparks.Throw();
    }

    void RestAt(int index)
    {
        gapIndex = index;
        gapSize = 1;
        playerSlot = index;
    }

    /// <summary>
    /// Rival numbers skip the player, so from the player's index on the member is one further. The
    /// place skips shownIndex instead. With the player's index at 2 and shownIndex still at 5,
    /// rival 3 is members[4] and has the fourth place of the table. Once shownIndex is 2, it has
    /// the fifth.
    /// </summary>
    void ShowRival(LeaderboardItemView row, int rival) =>
        CreateItemForMember(
            row,
            members[rival < playerIndex ? rival : rival + 1],
            topPlace + (rival < shownIndex ? rival : rival + 1),
            isPlayer: false
        );

    /// <summary>Updates all shown places when the player's row reaches another index.</summary>
    void ShowPlaces(int index)
    {
        // The tween reports many values that round to the same index, and only a new one needs
        // work.
        if (index == shownIndex)
            return;
        // Set before the rivals are shown again, because ShowRival reads it.
        shownIndex = index;
        PlayerItem.SetPlace(topPlace + index);
        foreach (var (rival, row) in Window.Rows)
            ShowRival(row, rival);
    }

    /// <summary>
    /// Puts the middle of the row in the middle of the visible part, as far as the ends allow. At a
    /// height of 1100, index 4 gives 603 - 550 = 53, and index 0 would be negative and gives 0.
    /// </summary>
    float OffsetOf(int index) => Math.Clamp((index + 0.5f) * Pitch - SightHeight / 2, 0, Scroller.MaxOffset);

    void ScrollTo(int index)
    {
        // The offset depends on the visible height and the content's height, so the layout has to
        // be up to date first.
        Box.Rebuild();
        Scroller.Offset = OffsetOf(index);
        PlaceRows();
    }

    void PlaceRows()
    {
        float top = Scroller.Offset / Pitch;
        float bottom = top + SightHeight / Pitch;
        // One more rival is covered above the top, because those after the gap stand a row lower:
        // rival 5 can be in slot 6. The last rival is Length - 2, as the player is not counted, so
        // a list of only the player covers none.
        Window.Cover(Math.Max(0, (int)top - 1), Math.Min(members.Length - 2, (int)bottom));
        foreach (var (rival, row) in Window.Rows)
            Put(row, rival + (rival >= gapIndex ? gapSize : 0));
        // Holds the player's row within the visible part. With 8 rows in sight from slot 10, a
        // player in slot 4 is drawn at 10 and one in slot 30 at 17.
        Put(PlayerItem, MathF.Max(top, MathF.Min(playerSlot, bottom - 1)));
    }
}
