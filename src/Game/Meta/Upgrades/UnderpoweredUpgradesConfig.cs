namespace Tumbrix.Meta.Upgrades;

/// <summary>When an item counts as too weak for the level, and whether the menu says so.</summary>
public sealed class UnderpoweredUpgradesConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B"), Replace]
    public List<UnderpoweredStep> Steps = [Step(1, 25, 5), Step(50, 150, 7), Step(150, 500, 10)];

    [ShortKey("C")]
    public bool ShowBubble;

    [ShortKey("D")]
    public float BubbleNoInputSeconds = 5;

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":true,"C":true,"D":3,"B":[
            {"A":1,"B":5,"C":3},{"A":5,"B":15,"C":5},{"A":15,"B":30,"C":10},{"A":30,"B":50,"C":15},
            {"A":50,"B":100,"C":20},{"A":100,"B":200,"C":25},{"A":200,"B":500,"C":30}]}
            """;

    /// <summary>Returns the allowed lag from the first step that includes the level, or else from the last step.</summary>
    internal int RangeAt(int level) =>
        (Steps.Find(step => step.MinLevel <= level && level <= step.MaxLevel) ?? Steps.LastOrDefault())?.UnderpoweredRange ?? 0;

    static UnderpoweredStep Step(int from, int to, int range) =>
        new()
        {
            MinLevel = from,
            MaxLevel = to,
            UnderpoweredRange = range,
        };
}

/// <summary>How many power levels an item may lag behind the suggested power level, for a range of game levels.</summary>
public sealed class UnderpoweredStep
{
    [ShortKey("A")]
    public int MinLevel;

    [ShortKey("B")]
    public int MaxLevel;

    [ShortKey("C")]
    public int UnderpoweredRange;
}
