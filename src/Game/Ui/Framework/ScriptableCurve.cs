namespace Tumbrix.Ui.Framework;

/// <summary>A curve that several animations share, as a data asset with an address.</summary>
[Unused("curves stand in configurations")]
sealed record ScriptableCurve(Curve Curve);
