namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The kinds of gauge.</summary>
public enum ChargeType
{
    None = 0,
    Ability = 1,
    Ultimate = 2,
}
