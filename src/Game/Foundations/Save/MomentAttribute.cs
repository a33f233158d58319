namespace Tumbrix.Foundations.Save;

/// <summary>
/// The Unix seconds of something that has happened, or that ends within a day. <see cref="FutureMoments"/> replaces a time further
/// ahead with the present time, because the feature would otherwise wait for that date.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MomentAttribute : Attribute;
