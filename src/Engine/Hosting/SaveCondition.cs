namespace Tumbrix.Engine.Hosting;

/// <summary>The state in which stored data was found, from best to worst.</summary>
public enum SaveCondition
{
    /// <summary>As it was written, or never written.</summary>
    Sound,

    /// <summary>Damaged or missing, and read from its copy.</summary>
    Restored,

    /// <summary>Damaged, and no copy was sound.</summary>
    Lost,

    /// <summary>It exists but can't be opened. It is left alone, so nothing is saved.</summary>
    Unopened,
}
