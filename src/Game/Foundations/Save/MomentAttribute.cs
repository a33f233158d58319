namespace Tumbrix.Foundations.Save;

/// <summary>
/// Marks a time in Unix seconds that can't be more than a day ahead. If a wrong clock has led to a later time,
/// <see cref="FutureMoments"/> sets it to the present time.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MomentAttribute : Attribute;
