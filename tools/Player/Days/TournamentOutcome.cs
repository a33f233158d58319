namespace Tumbrix.Player.Days;

/// <summary>How a tournament ended for the player.</summary>
/// <param name="Rival">The stars of the best rival.</param>
sealed record TournamentOutcome(int Level, int Stars, int Rival)
{
    public bool IsWon => Stars >= Rival;
}
