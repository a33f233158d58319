/*
 * Holds a table of scale limits by sprite name, which Sheet.ScaleOf combines with the sheet's own
 * scale by taking the smaller, so a row can never enlarge a sprite.
 */
using System.IO.Enumeration;

namespace Tumbrix.Forge.Sheets;

/// <summary>Limits the scale of sprites that are only shown small.</summary>
static class SmallSprites
{
    /// <summary>The first matching row counts; * stands for any characters.</summary>
    static readonly (float Scale, string Names)[] rows =
    [
        (2, "chest/closed offer/sign-crown"),
        (1.25f, "chest/* offer/sign-* ui/alert ui/edit fx/lightning fx/muzzle"),
        (0.5f, "fx/bubble ui/circle"),
        (1, "league/players level/default-flat map/rock currency/star-empty map/island map/route*"),
        (1.5f, "flag/* dragon/* pack/shards merger/cracked-* reticle/arc bridge/shark-fin"),
        (1.75f, "ui/close ui/copy ui/home ui/minus ui/next ui/plus ui/privacy ui/settings ui/target"),
        (2, "drop/coin-* ui/chart* ui/check ui/cloud* ui/info* ui/language* ui/music* ui/sound*"),
        (2.5f, "powerup/* item/sparkles ui/play ui/question ui/retry ui/wheel"),
    ];

    public static float? ScaleOf(string name) =>
        rows.Where(row => row.Names.Split(' ').Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, name)))
            .Select(row => (float?)row.Scale)
            .FirstOrDefault();
}
