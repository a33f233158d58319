/*
 * Turns a formula's text into a number by putting current game values in place of its
 * placeholders. GetValue hands FormulaCache a callback to SubstitutePlaceholders, which fills in
 * the placeholders of the table first and the level sums with an argument last. Init publishes the
 * instance that FormulaExtensions relies on, so it has to run before the first Compute. A preview
 * changes the shared UpgradeLevelOffset, which ItemLevel adds whenever "{fs}" is filled in.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Core.Formulas;

/// <summary>
/// Works out the formulas of configurations, such as "(3+{fs})*1.605" or "IIF({lvl}>=11,'1','0')", with the game's present values
/// for the placeholders. Callers write <c>formula.Compute()</c>.
/// </summary>
public sealed class FormulaCalculator : IInitializable
{
    const string LevelSumWithArgPattern = @"\{lvlsum\(([0-9]+)\)\}";

    /// <summary>
    /// The names include both braces, so "{lvl}" does not match inside "{lvltry}" or "{lvlsum}",
    /// whatever the order of the rows. Without an item, "{fs}" becomes empty text.
    /// </summary>
    static readonly (string Name, Func<FormulaCalculator, AItemConfig?, string> Value)[] Placeholders =
    [
        ("{dps}", (game, _) => NumberText.Of(game.weaponsManager.GetDamagePerSecond(0))),
        ("{bps}", (game, _) => NumberText.Of(game.weaponsManager.GetBulletsPerSecond())),
        ("{fs}", (game, item) => item is null ? "" : NumberText.Of(game.ItemLevel(item))),
        ("{lvl}", (game, _) => NumberText.Of(game.levelManager.LevelNumber)),
        ("{lvltry}", (game, _) => NumberText.Of(game.statManager.GetStat(StatType.LevelAttempts))),
        ("{lvlsum}", (game, _) => NumberText.Of(game.levelManager.GetPresetsSum())),
        ("{li}", (game, _) => NumberText.Of(game.leagueManager.UnrewardedLeagueIndex)),
        ("{clc}", (game, _) => NumberText.Of(game.levelManager.CurrentLevelCoins)),
        ("{mbv}", (game, _) => NumberText.Of(game.levelManager.Model?.MaxBallValue ?? 0)),
        ("{mfs}", (game, _) => NumberText.Of(game.PlayerAttack)),
        ("{rca}", (game, _) => NumberText.Of(game.levelManager.Model?.RedColorAfter ?? 0)),
        ("{maxdmg}", (game, _) => NumberText.Of(game.levelManager.CalculateLevelMaxDamage(game.LastNormalLevel))),
        ("{maxkill}", (game, _) => NumberText.Of(game.levelManager.CalculateLevelMaxKill(game.LastNormalLevel))),
    ];

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    readonly FormulaCache cache = new();

    /// <summary>
    /// After a reset, Compute throws until Init has run again, instead of reading the managers of
    /// the earlier game.
    /// </summary>
    static FormulaCalculator() => App.OnReset += () => Instance = null;

    public static FormulaCalculator? Instance { get; private set; }

    /// <summary>Added to the upgrade level that "{fs}" stands for. It is 0 outside a <see cref="Preview"/>.</summary>
    internal int UpgradeLevelOffset { get; private set; }

    int LastNormalLevel => levelManager.GetLastNormalLevelNumber();

    int PlayerAttack => remoteConfigsManager.ItemUpgradeConfig.Enabled ? playerStatsManager.GetPlayerAttack() : 0;

    public void Init() => Instance = this;

    /// <summary>
    /// Until the result is disposed or another preview begins, formulas are computed as if items had <paramref name="levelsOn"/> more
    /// upgrade levels.
    /// </summary>
    public PreviewScope Preview(int levelsOn)
    {
        UpgradeLevelOffset = levelsOn;
        return new(this);
    }

    /// <summary>Computes a value as if items had <paramref name="levelsOn"/> more upgrade levels.</summary>
    internal float At(int levelsOn, Func<double> value)
    {
        // The formula must be computed inside the function, because the offset is back at 0 once
        // this method ends, even by an exception.
        using var preview = Preview(levelsOn);
        return (float)value();
    }

    public double GetValue(string? expression, AItemConfig? itemConfig = null) =>
        cache.GetValue(expression, (Game: this, Item: itemConfig), static (text, of, asDouble) =>
            of.Game.SubstitutePlaceholders(text, of.Item, asDouble)
        );

    /// <summary>Replaces the placeholders that occur in the formula with their values.</summary>
    internal string SubstitutePlaceholders(string expression, AItemConfig? itemConfig, bool asDouble)
    {
        // A value is fetched only if its placeholder occurs, so a formula without "{maxdmg}" does
        // not cause that calculation.
        foreach (var (name, value) in Placeholders)
            if (expression.Contains(name, StringComparison.Ordinal))
                expression = expression.Replace(name, ToLiteral(value(this, itemConfig), asDouble));
        return expression.Contains("{lvlsum(", StringComparison.Ordinal) ? SubstituteLevelSums(expression, asDouble) : expression;
    }

    /// <summary>
    /// With asDouble, "12" becomes "12E0", the same value in exponent form. Empty text stays empty,
    /// and "1E5" stays as it is, because a second exponent would make it malformed.
    /// </summary>
    static string ToLiteral(string number, bool asDouble) => asDouble && number != "" && !number.Contains('E') ? number + "E0" : number;

    /// <summary>
    /// For example, "{lvlsum(5)}" becomes the result of GetPresetsSum(5). Only plain digits match,
    /// so other arguments stay in the text; a number above int.MaxValue makes int.Parse throw.
    /// </summary>
    string SubstituteLevelSums(string expression, bool asDouble) =>
        Regex.Replace(expression, LevelSumWithArgPattern, match =>
            ToLiteral(NumberText.Of(levelManager.GetPresetsSum(int.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture))), asDouble)
        );

    /// <summary>
    /// With an upgrade level of 4, Preview(2) makes "{fs}" stand for 6.
    /// </summary>
    int ItemLevel(AItemConfig item) => upgradeManager.GetUpgradeLevel(item.GetUpgradeType()) + UpgradeLevelOffset;

    public readonly struct PreviewScope(FormulaCalculator calculator) : IDisposable
    {
        /// <summary>
        /// Goes back to 0 and not to the previous offset, so previews do not nest: disposing an
        /// inner one also ends the outer one.
        /// </summary>
        public void Dispose() => calculator.UpgradeLevelOffset = 0;
    }
}
