/*
 * Works out how many missiles of each kind the player holds and signals when that may have
 * changed. Counts are not stored here: perk kinds are read from the perk bonuses, and extra
 * missiles from a statistic with an expiry date. Init drops expired extras and then listens to the
 * game state, which drives the later expiry checks, the parking of launchers during a second
 * chance, and the announcements. Levels that don't use missiles count as having none.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Counts the missiles that the player has from perks and from a reward that expires, and tells the cannon of changes.</summary>
public sealed class MissileLauncherManager : IInitializable
{
    const int MaxExtraMissiles = 3;

    /// <summary>
    /// Extra missiles have no perk, so their bonus of None makes CountOf read the statistic, and
    /// MaxMissilesCount adds their limit separately.
    /// </summary>
    static readonly (MissileType Type, PerkBonusType Bonus, PerkType Perk)[] Kinds =
    [
        (MissileType.Common, PerkBonusType.Missile, PerkType.Missile),
        (MissileType.Extra, PerkBonusType.None, PerkType.None),
        (MissileType.Flame, PerkBonusType.FlameMissile, PerkType.FlameMissile),
        (MissileType.Frost, PerkBonusType.FrostMissile, PerkType.FrostMissile),
        (MissileType.ChainLightning, PerkBonusType.ChainLightningMissile, PerkType.ChainLightningMissile),
    ];

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    /// <summary>
    /// Holds the launcher count from the start of a second chance until play resumes.
    /// </summary>
    int parkedLaunchers;
    /// <summary>
    /// The total when it was last recorded, compared on entering Waiting to notice changes made
    /// elsewhere.
    /// </summary>
    int previousMissilesCount;

    /// <summary>As many launchers as the cannon can ever need.</summary>
    public int MaxMissilesCount => MaxExtraMissiles + Kinds.Sum(kind => MaxOf(kind.Perk));

    /// <summary>
    /// With no level loaded the comparison is with null, so missiles count as used.
    /// </summary>
    bool LevelUsesMissiles => levelManager.Model?.Parameters.UseMissiles != false;

    bool HaveExtraMissilesExpired => timeManager.DateTime.ToUnixTimestamp() >= statManager.GetStat(StatType.ExtraMissilesExpireDate);

    /// <summary>
    /// A stored value outside the range is clamped when read, so 7 counts as 3.
    /// </summary>
    int ExtraMissiles => (int)Math.Clamp(statManager.GetStat(StatType.ExtraMissiles), 0, MaxExtraMissiles);

    public void Init()
    {
        UpdateExtraMissilesCount();
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>Returns each kind of missile that the player has, with its count. Null in a level without missiles.</summary>
    public (MissileType Type, int Count)[]? GetMissilesCount() =>
        LevelUsesMissiles ? [.. Kinds.Select(kind => (kind.Type, Count: GetMissilesCount(kind.Type))).Where(held => held.Count > 0)] : null;

    /// <summary>The number of missiles of all the kinds in the mask.</summary>
    public int GetMissilesCount(MissileType missileType)
    {
        int count = 0;
        // With 2 common and 1 extra missile, a mask of both kinds gives 3.
        foreach (var (type, bonus, _) in LevelUsesMissiles ? Kinds : [])
            count += (missileType & type) == 0 ? 0 : CountOf(bonus);
        return count;
    }

    public int GetTotalMissilesCount() => GetMissilesCount(~MissileType.None);

    /// <summary>Announces a change in the number of missiles. The number itself comes from the perks and the statistics.</summary>
    public void SetMissilesCount(MissileType missileType, int count)
    {
        // Writes the clamped number back to the statistic. The count argument is not stored; it
        // only decides whether the change is announced as an increase.
        if (missileType == MissileType.Extra)
            statManager.SetStat(StatType.ExtraMissiles, ExtraMissiles);
        Announce(increased: count != 0);
        previousMissilesCount = GetTotalMissilesCount();
    }

    /// <summary>
    /// Returns early when no extras are left, so repeated calls after the expiry don't announce the
    /// loss again.
    /// </summary>
    internal void UpdateExtraMissilesCount()
    {
        if (ExtraMissiles == 0 || !HaveExtraMissilesExpired)
            return;
        statManager.SetStat(StatType.ExtraMissiles, 0);
        Announce(increased: false);
    }

    /// <summary>
    /// The common missile perk keeps its maximum even when its config is disabled, while the other
    /// kinds then count 0.
    /// </summary>
    int MaxOf(PerkType perk) =>
        perk != PerkType.None
        && remoteConfigsManager.PerksConfig.Of(perk) is BaseMissilePerkConfig config
        && (config.Enabled || perk == PerkType.Missile)
            ? config.MaxMissiles
            : 0;

    int CountOf(PerkBonusType bonus)
    {
        if (bonus != PerkBonusType.None)
            return Mathf.RoundToInt(perksManager.GetPerkBonus(bonus));
        // The expiry is checked on each count, so extras stop counting on time even before the
        // statistic is cleared.
        return HaveExtraMissilesExpired ? 0 : ExtraMissiles;
    }

    void Announce(bool increased)
    {
        // The reset goes out before the update, so its listeners run before those of the update.
        if (!increased)
            signalHub.Get<MissileResetSignal>().Dispatch();
        signalHub.Get<MissileUpdate>().Dispatch(increased);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Levels without a high score skip all the handling below; having no level loaded does
        // not.
        if (levelManager.Model?.Parameters.UseHighScore == false)
            return;
        switch (next)
        {
            case GameState.LevelComplete:
                UpdateExtraMissilesCount();
                break;
            case GameState.SecondChance:
                ParkLaunchers();
                break;
            case GameState.Playing when previous == GameState.SecondChance:
                statManager.SetStat(StatType.MissileLauncher, parkedLaunchers);
                break;
            // The condition covers both cases: coming from a game over, or a total that differs
            // from the recorded one. The update is sent without a reset.
            case GameState.Waiting when previous == GameState.GameOver || GetTotalMissilesCount() != previousMissilesCount:
                previousMissilesCount = GetTotalMissilesCount();
                signalHub.Get<MissileUpdate>().Dispatch(false);
                break;
            case GameState.GameOver:
                UpdateExtraMissilesCount();
                // Runs when perks as a whole or the missile perk are switched off. A launcher
                // statistic of 0 is announced as a loss, any other value as an increase.
                if (remoteConfigsManager.PerksConfig is not { Enabled: true, MissilePerkConfig.Enabled: true })
                    SetMissilesCount(MissileType.Common, (int)statManager.GetStat(StatType.MissileLauncher));
                break;
        }
    }

    void ParkLaunchers()
    {
        // The clamped count is what play resumes with, so launchers above the perk's maximum are
        // not given back.
        parkedLaunchers = (int)Mathf.Clamp(statManager.GetStat(StatType.MissileLauncher), 0, MaxOf(PerkType.Missile));
        if (parkedLaunchers > 0)
            statManager.SetStat(StatType.MissileLauncher, 0);
    }
}
