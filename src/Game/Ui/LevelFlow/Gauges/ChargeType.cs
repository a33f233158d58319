namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>Which gauge charges.</summary>
public enum ChargeType
{
    None = 0,
    Ability = 1,
    Ultimate = 2,
}
