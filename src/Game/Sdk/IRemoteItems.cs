namespace Tumbrix.Sdk;

/// <summary>The remote configuration: at most one JSON item for each configuration class.</summary>
public interface IRemoteItems
{
    /// <summary>Names the set of items in force; null when there are none.</summary>
    string? ConfigurationId { get; }

    string? Find(string className);
}
