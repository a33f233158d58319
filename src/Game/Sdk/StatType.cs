/*
 * Supplies the keys of StatData, whose values StatManager reads and writes. A member must keep its
 * number, or values saved under it are no longer found; a new member needs a number that no other
 * has.
 */
namespace Tumbrix.Sdk;

/// <summary>
/// A statistic of the player, which follows the account unless <see cref="ServerStatData"/> says otherwise. The numbers are saved.
/// </summary>
public enum StatType
{
    None = 0,
    LevelAttempts = 10,
    LevelAttemptsWithoutRevives = 11,
    GamesPlayed = 20,
    ScoreRecord = 30,
    DailyRecord = 40,
    /// <summary>
    /// The DateOnly day number of the last reset of DailyRecord, which StatManager compares with
    /// today's.
    /// </summary>
    DailyRecordDay = 41,
    TotalTumbrixs = 50,
    /// <summary>
    /// Stamped by StatManager when play starts while the value is still 0, so later games leave it
    /// alone.
    /// </summary>
    FirstPlayTimestamp = 60,
    PowerUpsCollected = 80,
    MissileLauncher = 111,
    ExtraMissiles = 115,
    ExtraMissilesExpireDate = 116,
    FirePowerAtLevelComplete = 130,
    ScoreCurrent = 140,
    RevivesCountCurrent = 150,
    RevivesFreeCountCurrent = 151,
    ReviveLuckyWheelAttemptsOnLevel = 152,
    ReviveLuckyWheelAttemptsInGame = 153,
    CollectedCoinsBeforeDie = 160,
    BonusCollectedGemsBeforeDie = 162,
    CollectedPiggyCoinsBeforeDie = 163,
    FloorDestroyedCounterOnCurrentLevel = 170,
    DestroyedFloorIntroCounter = 171,
    DestroyedFloorFreeBoostersUsed = 172,
    ExtraCannonBoostersUsed = 180,
    ShieldBoostersUsed = 181,
    DoubleDamageBoostersUsed = 182,
    FastChargeBoostersUsed = 183,
    TotalBoostersUsed = 184,
    UltimatesUsed = 190,
    PiggyRaceMaxTier = 200,
    MaxTerritoryControl = 210,
    ConsecutiveLevelsPassed = 220,
    ConsecutiveLevelsPlayed = 221,
    Playtime = 230,
}
