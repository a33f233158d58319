/*
 * Edits the saved profile and exchanges it with the backend. Change works only on this device,
 * Push sends the saved values, and Load hands the backend's values to its caller without storing
 * them.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Meta.Leagues;

/// <summary>The player's public name and avatar, on this device and on the backend.</summary>
sealed class LeagueProfile
{
    const string SentKey = "Tumbrix_Send_User_Data";

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly LeaguesBackendManager leaguesBackendManager = null!;

    public LeaderboardProfileData Saved => playerDataManager.Get<ChampionLeagueData>().PlayerProfile;
    public bool WasEverSent => Preferences.Get(SentKey) == "1";

    /// <summary>
    /// Edits the saved object itself and then saves the whole league record, so a change made
    /// directly to Saved would not be written here.
    /// </summary>
    public void Change(Action<LeaderboardProfileData> change)
    {
        change(Saved);
        playerDataManager.Save<ChampionLeagueData>();
    }

    public void TakeUserId()
    {
        // The comparison avoids a save when the id is already the same.
        if (Saved.Id != nakamaServer.UserId)
            Change(profile => profile.Id = nakamaServer.UserId);
    }

    public void Push()
    {
        // Offline, nothing is queued; a later call has to send the profile.
        if (!leaguesBackendManager.IsOnline())
            return;
        nakamaServer.Client.Call<UpdatePlayerProfileResp>(
            "/v2/player_profile/update",
            new UpdatePlayerProfileReq(Saved.Nickname, NumberText.Of(Saved.AvatarIndex)),
            OnPushed,
            refusal => Complain(refusal.Message),
            failure => Log.Warning($"Profile update error: {failure.Message}")
        );
    }

    /// <param name="onLoaded">Takes the avatar and the name.</param>
    public void Load(Action<int, string> onLoaded)
    {
        // The callback doesn't run when the player is offline, the call fails or the profile is
        // empty, so callers can't wait for it.
        if (leaguesBackendManager.IsOnline())
            nakamaServer.Client.Call<GetPlayerProfileResp>("/v2/player_profile", new GetPlayerProfileReq(), Adopt, _ => { }, _ => { });

        // An account that was never given a profile must not wipe the one on this device.
        void Adopt(GetPlayerProfileResp reply)
        {
            // Either an avatar or a name is enough. A missing avatar becomes index 0.
            if (reply.PlayerProfile is { } theirs && (theirs.AvatarIndex is not null || !string.IsNullOrEmpty(theirs.DisplayName)))
                onLoaded(theirs.AvatarIndex ?? 0, LeaguesUtils.PlainName(theirs.DisplayName));
        }
    }

    static void OnPushed(UpdatePlayerProfileResp reply)
    {
        // A reply can still carry a refusal, so only SUCCESS sets the mark that WasEverSent reads.
        if (reply.Result == UpdatePlayerProfileResult.SUCCESS)
            Preferences.Set(SentKey, "1");
        else
            Complain($"{reply.Result}");
    }

    static void Complain(string reason) => Log.Error($"Profile update error: {reason}");
}
