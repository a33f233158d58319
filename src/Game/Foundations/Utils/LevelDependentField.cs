namespace Tumbrix.Foundations.Utils;

/// <summary>A configuration value for each range of levels.</summary>
public sealed class LevelDependentField<T>
{
    [ShortKey("A")]
    public List<Step> Steps = [];

    public bool AnyValue => Steps is { Count: > 0 };

    /// <summary>Returns the value of the first step that covers the level, or else of the last step. Fails if there are no steps.</summary>
    public T GetValue(int level) => (Steps.Find(step => step.MinLevel <= level && level <= step.MaxLevel) ?? Steps[^1]).Value;

    public sealed class Step
    {
        [ShortKey("A")]
        public int MinLevel;

        [ShortKey("B")]
        public int MaxLevel;

        [ShortKey("C")]
        public T Value = default!;
    }
}
