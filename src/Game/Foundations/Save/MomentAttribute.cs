namespace Tumbrix.Foundations.Save;

/// <summary>
/// The Unix seconds of something that has happened, or that ends within a day. When they lie further ahead, they were noted under a
/// wrong clock, and <see cref="FutureMoments"/> makes them now: whatever waits for them would wait until that date has come.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MomentAttribute : Attribute;
