namespace Tumbrix.Bench;

/// <summary>One line of the report: a measured value and the most it may be.</summary>
readonly record struct Figure(string Name, double Value, double Limit)
{
    public bool Holds => Value <= Limit;

    public override string ToString() => FormattableString.Invariant($"{Name} {Value:0.###} {Limit:0.###} {(Holds ? "ok" : "short")}");
}
