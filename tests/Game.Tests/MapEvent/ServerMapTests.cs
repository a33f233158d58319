/*
 * Plays the map event against a loopback server whose whole event is one JSON object, map. Connect
 * points the game's transport at that server; JoinTheServer installs Answer as its script and
 * joins. Answer edits map according to the last part of the request's path and replies with all of
 * it. A test alters map through Change, and the game learns of it from a later reply.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.MapEvent;

/// <summary>Tests a map event that runs on a server. The server's replies are scripted and arrive over a real socket.</summary>
public sealed class ServerMapTests : MapTest
{
    /// <summary>
    /// The scripted capture writes this id out as "5", so the two have to change together.
    /// </summary>
    const int Outpost = 5;

    /// <summary>
    /// Has to be set by an initializer: Connect reads its port and may be called from the base
    /// constructor.
    /// </summary>
    readonly LoopbackServer server = new();
    /// <summary>
    /// The deltas count the seconds since a moment, so negative ones lie ahead: the event began ten
    /// minutes ago, ends in 25 hours and can be joined for another two and a half.
    /// </summary>
    readonly JObject map = JObject.Parse(
        """
        {
          "timing_data": { "start_delta_seconds": 600, "end_delta_seconds": -90000 },
          "join_timing_data": { "start_delta_seconds": 600, "end_delta_seconds": -9000 },
          "status": "RUNNING_WITHOUT_PLAYER", "map_id": "", "players": {}, "outposts": {}, "outpost_attacks": []
        }
        """
    );
    bool declinesAttacks;

    string Me => Game.Get<NakamaServer>().UserId!;

    [Fact]
    public void A_march_goes_through_the_server_and_its_capture_comes_with_a_sync()
    {
        JoinTheServer();
        GoFor(Map.MapView.Outposts[Outpost]);
        Driver.Until(() => State.LocalPlayerSlotMarches.Count == 1, seconds: 3);
        Assert.Equal(State.Config.FullEnergy - State.Config.OutpostMarchEnergyPrice, Energy);

        // The attack goes and the owner changes under one lock, so no state in between is left for
        // others that take it.
        Change(() =>
        {
            map["outpost_attacks"] = new JArray();
            map["outposts"]!["5"] = JObject.FromObject(new { id = "5", owner_id = Me });
        });
        Driver.Until(() => State.IsLocalPlayerOutpost(Outpost), seconds: 5);
        Assert.Empty(State.LocalPlayerSlotMarches);
        Assert.Equal(0, Event.CurrentLeaderboard.PlayerIndex);
    }

    [Fact]
    public void What_the_server_declines_costs_nothing()
    {
        JoinTheServer();
        Give(InventoryType.Diamond, 1000);
        GoFor(Map.MapView.Outposts[Outpost]);
        Driver.Until(() => State.LocalPlayerSlotMarches.Count == 1, seconds: 3);
        // A second slot, so that the next march isn't held back by the first one and really gets
        // as far as the server.
        State.LocalPlayer!.MarchSlotCount++;
        // Read after the first march has been paid for, so that only a charge for the declined one
        // would show.
        var energy = Energy;

        declinesAttacks = true;
        SpeedUpFirstSlot();
        GoFor(Map.MapView.Outposts[Outpost + 1]);
        Driver.Wait(1);
        Assert.Equal(1000, Has(InventoryType.Diamond));
        Assert.Equal(energy, Energy);
    }

    [Fact]
    public void A_reply_with_strange_names_and_an_unknown_status_leaves_the_event_running()
    {
        JoinTheServer();
        Change(() =>
        {
            map["status"] = "SOMETHING_NEW";
            map["players"]!["lost"] = JObject.FromObject(new { id = "lost", town_id = "999" });
            map["outposts"]!["nowhere"] = JObject.FromObject(new { id = "nowhere", owner_id = "rival" });
        });
        // Gives a sync time to bring the altered map to the game.
        Driver.Wait(4.5f);

        Assert.Equal(EventState.PlayerInEvent, Event.State);
        // Single shows that the player in the unknown town was left out. The remaining rival was
        // sent with a size tag in its name, which must be gone.
        Assert.DoesNotContain('<', Assert.Single(State.OtherPlayers).Nickname!);
    }

    [Fact]
    public void The_prize_waits_until_the_server_has_ended_the_event()
    {
        JoinTheServer();
        Change(() => map["status"] = "FINISHED");
        Until(EventState.Finished);
        // Noted before the claim, to be compared with what is finally paid out.
        var prize = (int)Event.PlayerRewards!.ToSuperNumber().Resources[InventoryType.Diamond];

        // While the call that ends the event fails, no diamonds may arrive. The same FinishEvent
        // is then repeated and has to pay the prize once.
        server.Fail(Fault.ServerError, "POST /v2/map_event/end");
        Event.FinishEvent(onFinish: null);
        Driver.Wait(3);
        Assert.Equal(0, Has(InventoryType.Diamond));

        server.Fail(Fault.None);
        Event.FinishEvent(onFinish: null);
        Driver.Wait(3);
        Assert.Equal(prize, Has(InventoryType.Diamond));
    }

    public override void Dispose()
    {
        // The game goes first, so that it isn't left running against a closed server.
        base.Dispose();
        server.Dispose();
    }

    protected override IHttpTransport Connect(IHttpTransport backend) =>
        WebTransport.To(new LocalSettings { ServerAddress = $"http://127.0.0.1:{server.Port}" })!;

    /// <summary>
    /// Edits map under the lock on server.Backend; a bare edit from a test could run into a reply
    /// being written.
    /// </summary>
    void Change(Action change)
    {
        lock (server.Backend)
            change();
    }

    void JoinTheServer()
    {
        // Read once here, so that the script needn't ask the game's services when a request comes
        // in.
        var me = Me;
        server.Script = call => call.Path.StartsWith("/v2/map_event/", StringComparison.Ordinal) ? Answer(call, me) : null;
        Join(isServer: true);
        Assert.True(Event.IsServerEvent);
    }

    /// <summary>
    /// Replies to one request. A join merges two players into map and gives the status as a number,
    /// while other places use names, so the client meets both forms. The player stands under the
    /// key "me", with the real user id inside.
    /// </summary>
    HttpReply Answer(HttpCall call, string me)
    {
        var request = JObject.Parse(call.Body!);
        var name = call.Path.Split('/')[^1];
        // Returns before map is touched, so later replies don't show the declined attack either.
        if (name == "attack_outpost" && declinesAttacks)
            return new(200, """{ "success": false }""");
        // The march ends its whole duration from now: 120 seconds in the request become an end
        // delta of -120.
        if (name == "attack_outpost")
            ((JArray)map["outpost_attacks"]!).Add(
                JObject.FromObject(
                    new
                    {
                        attacker_id = me,
                        outpost_id = request["outpost_id"],
                        march_timing_data = new { end_delta_seconds = -(int)request["march_duration_seconds"]! },
                    }
                )
            );
        else if (name == "join")
            map.Merge(
                JObject.FromObject(
                    new
                    {
                        status = 3,
                        map_id = "map-7",
                        players = new
                        {
                            me = new
                            {
                                id = me,
                                town_id = "1",
                                power = 5000,
                            },
                            rival = new
                            {
                                id = "rival",
                                town_id = "2",
                                power = 30,
                                name = "<size=400>Big",
                            },
                        },
                    }
                )
            );
        else if (name == "end")
            map["status"] = "NO_EVENT";
        // The clone keeps map from becoming a child of the reply, and the text is made at once, so
        // later changes don't reach it.
        return new(200, new JObject { ["success"] = true, ["data"] = map.DeepClone() }.ToString());
    }
}
