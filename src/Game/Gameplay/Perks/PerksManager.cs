using System.Diagnostics.CodeAnalysis;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Perks.Controllers;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Revives;

namespace Tumbrix.Gameplay.Perks;

/// <summary>Looks after the perks: those that the player holds, their offers, and what a lost level does to them.</summary>
public sealed class PerksManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly MissileLauncherManager missileLauncherManager = null!;

    // The parts are made at their first use, because other services use the perks before Init.
    PerkEffects Effects => field ??= new([.. PerkControllers.All().Select(diContainer.Fill).Where(kind => kind.Config.Enabled)]);
    HeldPerks Held => field ??= diContainer.Fill(new HeldPerks(Effects));
    PerkOffers Offers => field ??= diContainer.Fill(new PerkOffers(Controllers, Held));
    PerksAtStake AtStake => field ??= diContainer.Fill(new PerksAtStake(this, Controllers, Held));
    PerkChoiceFlows Flows => field ??= diContainer.Fill(new PerkChoiceFlows(this, Offers));
    PerksSideButton SideButton => field ??= diContainer.Fill(new PerksSideButton(this, Held));

    bool isListening;

    internal IReadOnlyList<IPerkController> Controllers => Effects.Controllers;

    internal bool IsEnabled => remoteConfigsManager.PerksConfig.Enabled;

    public bool IsMinLevelPassed => levelManager.LevelNumber >= remoteConfigsManager.PerksConfig.MinLevel;

    internal bool OfferToChoosePerks => LevelRules?.OfferToChoosePerks == true;

    internal bool LevelUsesPerks => LevelRules?.UsePerks == true;

    /// <summary>Null if the number of perks isn't limited. Perks that are at stake still count as held.</summary>
    internal (int Held, int Cap)? PerksCap =>
        remoteConfigsManager.PerksConfig.CapAt(levelManager.LevelNumber) is { } row
            ? (Math.Max(Held.Record.Perks.Count(perk => Controllers.Of(perk.Type) is not null), PerksBeforeDeathCount), row.Cap)
            : null;

    internal bool CanChoosePerks => OfferToChoosePerks && (PerksCap is not { } cap || cap.Held < cap.Cap);

    internal bool CanClaimAll => Offers.CanClaimAll;

    /// <summary>The extra card of the last <see cref="KeepChoice"/>.</summary>
    internal PerkData? KeptExtra => Held.Record.OpenExtra;

    public bool CanKeepPerksOnGameOver => AtStake.CanKeepPerks;

    /// <summary>How many perks were held when the last revive was offered. It is 0 again once the level's end is shown.</summary>
    public int PerksBeforeDeathCount => AtStake.PerksBeforeDeathCount;

    /// <summary>The perks at stake, some of which can be bought back. Null if none can.</summary>
    internal OrderedDictionary<PerkData, PerkKeeping>? PerksKeeperData => AtStake.PerksKeeperData;

    LevelParametersConfig? LevelRules =>
        levelManager.Model is { } level ? remoteConfigsManager.LevelTypeConfig.Find(level.Parameters.LevelType) : null;

    /// <summary>Runs again when the save has been wiped.</summary>
    public void Init()
    {
        AtStake.Close();
        Held.Resume();
        Flows.PostponedChoice = Held.Record.OpenChoice;
        if (isListening)
            return;
        isListening = true;
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<SecondChanceRequestedSignal>().AddListener(OnSecondChanceRequested);
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        dataServerManager.Get<ServerPerksData>().OnMerged += OnMerged;
    }

    internal bool TryGetPerksForChoose([NotNullWhen(true)] out PerkData[]? perks, bool preLevelPerks) =>
        (perks = Offers.Draw(preLevelPerks) is [_, ..] offer ? offer : null) is not null;

    internal bool TryGetExtraPerkForChoose(PerkData[] perksForChoose, [NotNullWhen(true)] out PerkData? extraPerk) =>
        (extraPerk = Offers.DrawExtra(perksForChoose)) is not null;

    /// <summary>Saves the cards, so that they come again before the next level if the game is closed now.</summary>
    internal void KeepChoice(PerkData[] cards, PerkData? extra = null)
    {
        // Battles on the map may have been won since the cards were dealt. They must not shorten the time that the perk lasts.
        foreach (var card in cards.Append(extra))
            card?.ConsecutiveLevelsPassed = Held.Record.LevelsPassed;
        (Held.Record.OpenChoice, Held.Record.OpenExtra) = (cards, extra);
        Held.Save();
    }

    /// <summary>Whether a ball may carry this perk. The perks in <paramref name="generatedPerks"/> count as held.</summary>
    public bool TryGetPerkFromPreset(PerkType type, PerkRarity rarity, List<PerkData> generatedPerks, out PerkData perk) =>
        (perk = Offers.DrawDrop(type, rarity, generatedPerks)).Type != PerkType.None;

    /// <summary>
    /// Returns whether the perks have joined the run. In a level where the run's perks don't count, added perks work only in that level.
    /// </summary>
    public bool TryAddPerks(PerkData[] perks) => (Held.IsTemporaryPerksEnabled || IsMinLevelPassed) && Held.TryAdd(perks);

    /// <param name="removeFromControllers">Whether the perks also stop working.</param>
    /// <param name="forceRemoveAll">Whether the run's perks are removed even in a level where they don't count.</param>
    public void RemoveAllPerks(bool removeFromControllers, bool forceRemoveAll) => Held.RemoveAll(removeFromControllers, forceRemoveAll);

    /// <summary>The bonuses last until the level is won, lost or left.</summary>
    public void AddTemporaryBonuses(BaseBonusData[] bonus) => Effects.AddTemporaryBonuses(bonus);

    internal void RemoveTemporaryBonuses() => Effects.RemoveTemporaryBonuses();

    /// <summary>Replaces all permanent bonuses.</summary>
    public void UpdateBonuses(BaseBonusData[] bonus) => Effects.UpdateBonuses(bonus);

    public float GetPerkBonus(BasePerkData perkData) => Controllers.StrengthOf(perkData);

    /// <summary>The sum of the held perks' bonuses of these types.</summary>
    public float GetPerkBonus(PerkBonusType bonusType) => Controllers.StrengthOf(Held.Current, bonusType);

    public PerkData[] GetActivePerks() => [.. Held.Record.Perks];

    internal PerkViewData[] GetActivePerksViewData() =>
        [
            .. from perk in Held.Record.Perks
            let row = Controllers.RowOf(perk)
            where row is not null
            select new PerkViewData(perk.Type, row.BonusValue, 1, perk.Rarity),
        ];

    /// <summary>The bought cannon and the extra missiles, which are listed among the perks although they aren't perks.</summary>
    internal PerkViewData[] GetBoughtPerks()
    {
        int cannons = playerDataManager.Get<PurchaseData>().ExtraCannonEveryLevel ? 1 : 0;
        int missiles = missileLauncherManager.GetMissilesCount(MissileType.Extra);
        var kinds = Enumerable.Repeat(PerkType.ExtraCannon, cannons).Concat(Enumerable.Repeat(PerkType.Missile, missiles));
        return [.. kinds.Select(kind => new PerkViewData(kind, bonus: 1, count: 1, PerkRarity.Rare))];
    }

    public float GetActivePerksBallValueMultiplier() =>
        remoteConfigsManager.LevelTypeConfig.Find(levelManager.GetLevelType(levelManager.LevelNumber))?.UsePerks == true
            ? 1 + Held.Record.Perks.Sum(perk => Controllers.RowOf(perk)?.BallValueMultiplier ?? 0)
            : 1;

    public void ShowPerksChoosePopup(Action? callback) => Flows.RunAfterWin(callback);

    /// <summary>The callback gets true if a choice of perks was due.</summary>
    public void ShowPerksChoosePopupPreLevel(Action<bool>? callback) => Flows.RunBeforeLevel(callback);

    public void TryShowButton() => SideButton.TryShow();

    internal bool TryOpenPopup() => SideButton.TryOpenPopup();

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.StartPlay:
                AtStake.Close();
                Held.SetTemporaryMode(levelManager.Model?.Parameters.UsePerks == false);
                break;
            case GameState.SecondChance when IsMinLevelPassed:
                AtStake.Open();
                break;
            case GameState.Playing when previous == GameState.SecondChance:
                AtStake.Revive();
                break;
            case GameState.LevelComplete:
                OnLevelComplete();
                break;
            case GameState.GameOver:
                RemoveTemporaryBonuses();
                AtStake.Lose();
                break;
            case GameState.Waiting:
                // The player may have left the level before its end. From now on, only the saved perks count.
                AtStake.Close();
                RemoveTemporaryBonuses();
                Held.SetTemporaryMode(false);
                Held.Resume();
                break;
        }
    }

    void OnLevelComplete()
    {
        // The last ball may burst while the revive is on offer, and then the perks at stake come back.
        AtStake.Restore();
        if (IsMinLevelPassed)
            Held.CountWin();
        if (IsMinLevelPassed && CanChoosePerks && remoteConfigsManager.PerksConfig.IsOfferDue(Held.Record.LevelsPassed))
            KeepChoice([]);
        Held.SetTemporaryMode(false);
        RemoveTemporaryBonuses();
    }

    void OnSecondChanceRequested(ReviveMode mode, SuperNumber cost)
    {
        if (mode == ReviveMode.Diamonds)
            AtStake.DiamondReviveCost = cost;
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is FinishUIState or MenuUIState)
            AtStake.PerksBeforeDeathCount = 0;
    }

    void OnMerged()
    {
        if (!AtStake.IsOpen)
            Held.Resume();
    }
}
