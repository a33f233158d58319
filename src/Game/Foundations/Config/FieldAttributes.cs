namespace Tumbrix.Foundations.Config;

/// <summary>A short key that remote items and built-in texts may use. Files in content use the field's own name.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ShortKeyAttribute(string key) : Attribute
{
    internal string Key => key;
}

/// <summary>A remote item or built-in text replaces this list, map or object instead of adding to what the constructor made.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReplaceAttribute : Attribute;

/// <summary>A remote item may leave this list empty, although the shipped copy has rows in it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
sealed class MayBeEmptyAttribute : Attribute;

/// <summary>The game doesn't use this value. The field is there for remote items that carry it; files in content leave it out.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class NotReadAttribute : Attribute;

public enum AssetKind
{
    Template,
    Clip,
    Sprite,
    Text,
}

/// <summary>Each text in this field names an asset. The content test fails if the asset is missing.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NamesAttribute(AssetKind kind) : Attribute
{
    internal AssetKind Kind => kind;
}
