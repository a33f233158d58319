namespace Tumbrix.Foundations.Save;

/// <summary>
/// The Unix seconds of something that has happened, or that ends within a day. A time further ahead was noted under a wrong clock, and
/// <see cref="FutureMoments"/> replaces it with the present time: the feature would otherwise wait for that date.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MomentAttribute : Attribute;
