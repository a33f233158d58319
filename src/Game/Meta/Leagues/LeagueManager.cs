using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.Leagues;

/// <summary>The player's league and its cups.</summary>
[NotYet("There are no leagues, only the profile that the settings show.")]
public sealed class LeagueManager
{
    const int Avatars = 24;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    public bool IsFeatureEnabled => false;
    public bool IsNavBarButton => false;
    public bool CanShowButton => false;
    public bool IsLeaguePopupActive => false;
    public int CurrentLeagueIndex => 0;
    public IReadOnlyList<LeagueTierSkin> LeagueTierSkinsAll => [];
    public int PlayerAvatarIndex => Profile.AvatarIndex;
    public string? PlayerNickname => Profile.Nickname;

    /// <summary>Names of sprites.</summary>
    public IReadOnlyList<string> PlayerAvatarVariants { get; } = [.. Enumerable.Range(0, Avatars).Select(index => $"avatar/{index}")];

    LeaderboardProfileData Profile => playerDataManager.Get<ChampionLeagueData>().PlayerProfile;

    public void InitLeaderboardController() { }

    public void RefreshLeagues() { }

    public void RefreshPlayerProfile() { }

    public void TryShowButton(bool showHolderPanel) { }

    public void ShowLeaguePopup(Action onFinish, bool refreshLeagues) => onFinish();

    public void SetPlayerNickName(string nickName)
    {
        Profile.Nickname = nickName;
        playerDataManager.Save<ChampionLeagueData>();
    }
}
