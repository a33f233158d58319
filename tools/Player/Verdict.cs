namespace Tumbrix.Player;

/// <summary>One line of the summary: a measured value and the range that it is meant to lie in.</summary>
readonly record struct Verdict(string Name, double Value, double Least, double Most)
{
    public bool Holds => Least <= Value && Value <= Most;

    public override string ToString() => $"{(Holds ? "ok" : "MISSED"), -6} {Name, -52} {Value, 6:0.##}   ({Least} to {Most})";
}
