/*
 * Applies a server reply to the local simulation in a fixed order: players, outposts, attacks,
 * then the removal of marches that the reply didn't confirm. The order matters because TakePlayer
 * fills the players lookup that outposts and attacks use to resolve their owners and attackers.
 * TakeOutpost and TakeAttack in turn record captures and confirmed marches for EndUnlistedMarches.
 * These collections and hasChanged are never reset, so an instance serves a single reply.
 */
using System.Globalization;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>
/// Updates the simulation from one reply of the server: the players, the owners of the outposts, and the marches on outposts. Entries
/// that don't fit this map are left out.
/// </summary>
sealed class MapEventServerDataMapper(
    MapEventReply reply,
    MapEventSimulationState state,
    MapEventSimulationStateEvents events,
    MapCast cast,
    string userId
)
{
    /// <summary>
    /// Start and finish are recomputed from whole seconds relative to the current time, so they can
    /// differ slightly between replies. A finish 0.3 seconds later is ignored; one 2 seconds later
    /// is taken over.
    /// </summary>
    const double MarchTimerUpdateThresholdSeconds = 0.5;

    /// <summary>
    /// Keyed by the server's text id and holds only players accepted from this reply, not everyone
    /// in the state.
    /// </summary>
    readonly Dictionary<string, PlayerData> players = [];
    readonly HashSet<int> syncedMarchIds = [];
    readonly HashSet<int> capturedOutpostIds = [];
    bool hasChanged;

    public void ServerDataToSimulationUpdate(bool autoUpdate)
    {
        foreach (var player in reply.Players?.Values.OfType<MapEventPlayer>() ?? [])
            TakePlayer(player);
        state.Update(validate: false, raiseEvents: false);
        foreach (var outpost in reply.Outposts?.Values.OfType<MapEventOutpost>() ?? [])
            TakeOutpost(outpost);
        // A missing list counts as empty, so all marches on outposts then end in
        // EndUnlistedMarches.
        foreach (var attack in reply.OutpostAttacks?.OfType<MapEventOutpostAttack>() ?? [])
            TakeAttack(attack);
        EndUnlistedMarches();
        state.Update(validate: false, raiseEvents: hasChanged && autoUpdate);
    }

    /// <summary>
    /// Missing or unreadable text becomes 0, which callers then use as an ordinary id or index.
    /// </summary>
    static int Parse(string? text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    static void Skip(string what) => Log.Warning($"[MapEventServer] The reply names {what} that this map doesn't have.");

    /// <summary>
    /// Once set, hasChanged stays set, so a later equal value can't hide an earlier change.
    /// </summary>
    void Change<T>(ref T field, T value)
    {
        hasChanged |= !EqualityComparer<T>.Default.Equals(field, value);
        field = value;
    }

    void TakePlayer(MapEventPlayer sent)
    {
        if (
            string.IsNullOrWhiteSpace(sent.Id)
            || (state.Players.Values.FirstOrDefault(known => known.TextId == sent.Id) ?? AddPlayer(sent)) is not { } player
        )
            return;
        players[sent.Id] = player;
        if (!string.IsNullOrWhiteSpace(sent.Name))
            Change(ref player.Nickname, LeaguesUtils.GetPlayerName(sent.Name));
        // Compares whole numbers only: if the army has 120.7 locally and 120 is sent, the local
        // fraction is kept.
        if (sent.Power != (int)player.ArmyPower)
            Change(ref player.ArmyPower, sent.Power);
        Change(ref player.AvatarIndex, Parse(sent.AvatarId));
    }

    PlayerData? AddPlayer(MapEventPlayer sent)
    {
        if (state.Castles.GetValueOrDefault(Parse(sent.TownId)) is not { OwnerId: 0 } castle)
        {
            Skip("a free castle");
            return null;
        }

        var isLocal = sent.Id == userId;
        var others = state.Players.Values.Count(player => player.IsOtherPlayer);
        // Counts human players before the new one is added, so the first gets id 1 and the second
        // id 2. Bots and neutral owners don't count.
        castle.OwnerId = 1 + state.Players.Values.Count(player => player.IsLocalPlayer || player.IsOtherPlayer);
        hasChanged = true;
        // Rival themes repeat when they run out: with three themes, the fourth rival gets the
        // first one again. The random nickname lasts only if the reply has no name, since
        // TakePlayer sets the sent name afterwards.
        return state.Players[castle.OwnerId] = new()
        {
            Id = castle.OwnerId,
            TextId = sent.Id,
            IsLocalPlayer = isLocal,
            IsOtherPlayer = !isLocal,
            MarchSlotCount = state.Config.StartMarchSlotCount,
            ColorSchemeId = isLocal ? cast.LocalPlayerThemeId : cast.RivalThemeIds[others % cast.RivalThemeIds.Length],
            Nickname = cast.Nicknames[Rng.Look.Range(0, cast.Nicknames.Length)],
        };
    }

    /// <summary>
    /// The text id takes precedence; the numeric key is the fallback for outposts that haven't been
    /// given one yet.
    /// </summary>
    OutpostNodeData? FindOutpost(string? id) =>
        id is null
            ? null
            : state.Outposts.Values.FirstOrDefault(outpost => outpost.TextId == id) ?? state.Outposts.GetValueOrDefault(Parse(id));

    void TakeOutpost(MapEventOutpost sent)
    {
        if (FindOutpost(sent.Id) is not { } outpost)
        {
            Skip("an outpost");
            return;
        }

        outpost.TextId ??= sent.Id;
        var previous = state.Players[outpost.OwnerId];
        // An owner who is missing or wasn't accepted doesn't free the outpost: it stays with its
        // previous owner.
        if (players.GetValueOrDefault(sent.OwnerId ?? "") is not { } owner)
        {
            // An outpost's power in the reply counts only while the outpost is neutral.
            if (previous.IsNeutral && previous.ArmyPower != sent.Power)
                Change(ref previous.ArmyPower, sent.Power);
        }
        else if (owner != previous)
        {
            // Keeps EndUnlistedMarches from also reporting a failed attack on an outpost that has
            // just changed hands.
            capturedOutpostIds.Add(outpost.Id);
            if (owner.IsLocalPlayer || previous.IsLocalPlayer)
                events.OutpostMarchOverEvents.Add(new(state.Time, owner.Id, outpost.Id, previous.Id, HasCaptured: true));
            Change(ref outpost.OwnerId, owner.Id);
            outpost.LastCaptureTimestamp = state.Timestamp;
        }
    }

    void TakeAttack(MapEventOutpostAttack sent)
    {
        // A skipped attack isn't recorded as confirmed, so a march already on the map for it is
        // removed at the end.
        if (
            players.GetValueOrDefault(sent.AttackerId ?? "") is not { } attacker
            || FindOutpost(sent.OutpostId) is not { } outpost
            || sent.MarchTimingData is not { } timing
        )
        {
            Skip("an attack");
            return;
        }

        NodeInfo target = new(NodeType.Outpost, outpost.Id);
        var start = timing.Start(state.Time).ToUnixTimestamp();
        var finish = timing.Finish(state.Time).ToUnixTimestamp();
        // The reply carries no march id, so attacker and target together identify a march.
        if (
            state.Marches.Values.FirstOrDefault(known => known.SourcePlayerId == attacker.Id && known.Destination == target)
            is not { } march
        )
        {
            march = state.AddMarch(attacker.Id, target, timing.Start(state.Time));
            march.FinishTimestamp = finish;
            march.SlotIndex = attacker.IsLocalPlayer ? state.GetLocalEmptyMarchSlot() : 0;
            state.Update(validate: false, raiseEvents: false);
            hasChanged = true;
        }

        // A reply can only move a march's times later, so that the army never jumps ahead.
        if (start - march.StartTimestamp > MarchTimerUpdateThresholdSeconds)
            Change(ref march.StartTimestamp, start);
        if (finish - march.FinishTimestamp > MarchTimerUpdateThresholdSeconds)
            Change(ref march.FinishTimestamp, finish);
        syncedMarchIds.Add(march.Id);
    }

    void EndUnlistedMarches()
    {
        // The list is copied first because the loop removes entries from the same dictionary.
        foreach (
            var march in state
                .Marches.Values.Where(march => march.DestinationNodeType == NodeType.Outpost && !syncedMarchIds.Contains(march.Id))
                .ToList()
        )
        {
            // Outposts have their new owners by now, so this is the defender who held out. Only
            // marches that involve the local player are reported, but the others are removed too.
            var owner = state.OwnerOf(march.DestinationNodeId);
            if (
                !capturedOutpostIds.Contains(march.DestinationNodeId)
                && (owner.IsLocalPlayer || state.Players[march.SourcePlayerId].IsLocalPlayer)
            )
                events.OutpostMarchOverEvents.Add(
                    new(state.Time, march.SourcePlayerId, march.DestinationNodeId, owner.Id, HasCaptured: false)
                );
            hasChanged |= state.Marches.Remove(march.Id);
        }
    }
}
