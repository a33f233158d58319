/*
 * Recolours elements to match a league. The skins are shared by all handlers through one static
 * array, which SetTiers must fill before any Refresh. Refresh with an index finds the league's id,
 * and the subclass then looks up the colour of its own Type and applies it to the label, picture
 * or particles on its object. The compound handler passes the call on to the handlers below it.
 * Handlers don't react to a change of league by themselves, so the owner has to call Refresh.
 */
namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>Applies one of a league's colours.</summary>
abstract class LeagueColorHandlerBase : Component
{
    static LeagueTierSkin[]? tiers;

    public LeagueColorGroup.GroupType Type;

    /// <summary>
    /// Drops the skins when the app resets, so that handlers don't paint with old ones before
    /// SetTiers runs again.
    /// </summary>
    static LeagueColorHandlerBase() => App.OnReset += () => tiers = null;

    public static void SetTiers(LeagueTierSkin[] skins) => tiers = skins;

    /// <summary>
    /// An index outside the array turns into an empty id and goes through the same lookup as any
    /// other id.
    /// </summary>
    public void Refresh(int leagueIndex) => Refresh(tiers?.ElementAtOrDefault(leagueIndex)?.Id ?? "");

    public abstract void Refresh(string leagueId);

    /// <summary>Null until the leagues' skins have been loaded.</summary>
    protected Color? GetMyColorForLeague(string leagueId)
    {
        // Null tells the caller to leave the present colour alone, while a missing skin or colour
        // below gives white and an error in the log.
        if (tiers is null)
        {
            Log.Warning("LeagueColorHandlerBase: league tier skins not set (LeagueManager.LoadTiersSkins has not run).");
            return null;
        }
        var skin = Array.Find(tiers, skin => skin.Id == leagueId);
        if (skin?.ColorSettings.Find(group => group.Type == Type) is { } found)
            return found.Color;
        Log.ErrorOnce(skin is null ? $"No league with id: {leagueId}" : $"No color with type: {Type}. League id: {leagueId}");
        return White;
    }
}

/// <summary>Colours the picture or the label on its object. A picture keeps its alpha.</summary>
sealed class LeagueColorHandlerGraphic : LeagueColorHandlerBase
{
    public override void Refresh(string leagueId)
    {
        if (GetMyColorForLeague(leagueId) is not { } color)
            return;
        Object.Get<Label>()?.Tint(color);
        if (Object.Get<Picture>() is { } picture)
            picture.Color = color.WithAlpha(picture.Color.A);
    }
}

/// <summary>Colours the particles on its object.</summary>
sealed class LeagueColorHandlerParticles : LeagueColorHandlerBase
{
    public override void Refresh(string leagueId)
    {
        if (GetMyColorForLeague(leagueId) is { } color && Object.Get<Particles>() is { } particles)
            particles.Color = color.WithAlpha(particles.Color.A);
    }
}

/// <summary>Refreshes the colour handlers of its child objects.</summary>
sealed class LeagueColorHandlerCompound : LeagueColorHandlerBase
{
    /// <summary>
    /// Read once in OnCreate. If it is set by then, the list stays empty and Refresh does nothing.
    /// </summary>
    public bool Ignore;

    readonly List<LeagueColorHandlerBase> children = [];

    public override void Refresh(string leagueId) => children.ForEach(child => child.Refresh(leagueId));

    /// <summary>
    /// The handlers are gathered only here, so objects that are added or activated later are not
    /// refreshed through this one.
    /// </summary>
    protected override void OnCreate()
    {
        if (!Ignore)
            Collect(Transform);
    }

    void Collect(Transform parent)
    {
        // An inactive child is skipped together with everything below it.
        foreach (var child in parent.Children.Where(child => child.Object.IsActive))
        {
            var handler = child.Object.Get<LeagueColorHandlerBase>();
            if (handler is not null)
                children.Add(handler);
            // A nested compound gathers its own descendants, so going further down here would
            // refresh them twice.
            if (handler is not LeagueColorHandlerCompound)
                Collect(child);
        }
    }
}

/// <summary>
/// Attaching a handler only stores the colour's type; the element keeps its own colour until
/// Refresh is called.
/// </summary>
static class LeagueColours
{
    /// <summary>Gives the element this colour of the league that is passed to <see cref="LeagueColorHandlerBase.Refresh(int)"/>.</summary>
    public static T InLeague<T>(this T element, LeagueColorGroup.GroupType colour)
        where T : Element => element.Also(it => it.Object.Add<LeagueColorHandlerGraphic>().Type = colour);
}
