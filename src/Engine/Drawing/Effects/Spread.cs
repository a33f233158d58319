namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>A range from which a number is picked at random. Write it as <c>2</c> or as <c>(1, 3)</c>.</summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);

    public static implicit operator Spread((float Min, float Max) range) => new(range.Min, range.Max);

    public static Spread operator *(Spread spread, float by) => new(spread.Min * by, spread.Max * by);

    public float Draw() => Min == Max ? Min : Rng.Look.Range(Min, Max);
}
