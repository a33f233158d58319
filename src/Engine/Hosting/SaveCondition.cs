namespace Tumbrix.Engine.Hosting;

/// <summary>The state in which stored data was found, from best to worst.</summary>
public enum SaveCondition
{
    /// <summary>The data is as it was written, or was never written.</summary>
    Sound,

    /// <summary>The data was damaged or missing, and its backup was read instead.</summary>
    Restored,

    /// <summary>The data was damaged or has gone missing, and there was no readable backup.</summary>
    Lost,

    /// <summary>The file exists but can't be opened. It is left alone, so nothing is saved.</summary>
    Unopened,
}
