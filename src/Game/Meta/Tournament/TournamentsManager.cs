namespace Tumbrix.Meta.Tournament;

/// <summary>The daily tournament.</summary>
[NotYet("There is no tournament.")]
public sealed class TournamentsManager
{
    public void TryShowButton() { }

    public bool NeedStarDrop() => false;
}
