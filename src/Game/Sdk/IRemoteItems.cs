namespace Tumbrix.Sdk;

/// <summary>The remote configuration: at most one JSON item for each configuration class.</summary>
public interface IRemoteItems
{
    /// <summary>Identifies the current set of items. Null if there are none.</summary>
    string? ConfigurationId { get; }

    string? Find(string className);
}
