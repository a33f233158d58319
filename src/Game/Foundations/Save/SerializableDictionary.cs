namespace Tumbrix.Foundations.Save;

/// <summary>
/// A map that can be stored: <see cref="SaveJson"/> writes it as the parallel lists "keys" and "values",
/// <see cref="ConfigJson"/> as an object with a member for each key.
/// </summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue>
    where TKey : notnull;
