namespace Tumbrix.Foundations.Save;

/// <summary>
/// The Unix seconds of something that has happened, or that ends within a day. If the time is more than a day ahead,
/// <see cref="FutureMoments"/> sets it to the present time. Otherwise the feature would wait for that date.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MomentAttribute : Attribute;
