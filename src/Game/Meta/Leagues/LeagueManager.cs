namespace Tumbrix.Meta.Leagues;

/// <summary>The player's league and its cups.</summary>
[NotYet("There are no leagues.")]
public sealed class LeagueManager
{
    public bool IsFeatureEnabled => false;
    public bool IsNavBarButton => false;
    public bool CanShowButton => false;
    public bool IsLeaguePopupActive => false;
    public int CurrentLeagueIndex => 0;
    public IReadOnlyList<LeagueTierSkin> LeagueTierSkinsAll => [];
    public int PlayerAvatarIndex => 0;
    public IReadOnlyList<Sprite> PlayerAvatarVariants => [];

    public void InitLeaderboardController() { }

    public void RefreshLeagues() { }

    public void RefreshPlayerProfile() { }

    public void TryShowButton(bool showHolderPanel) { }

    public void ShowLeaguePopup(Action onFinish, bool refreshLeagues) => onFinish();

    public void SetPlayerNickName(string nickName) { }
}
