namespace Tumbrix.Ui.Framework;

/// <summary>A curve that several animations can share.</summary>
[Unused("curves stand in configurations")]
sealed record ScriptableCurve(Curve Curve);
