namespace Tumbrix.Core.Injection;

/// <summary>How the container and the installers word their log lines.</summary>
static class InjectionLog
{
    public const string Prefix = "[InjectionFramework] ";

    public static string Colored(string text, string color) => $"<color={color}>{text}</color>";

    public static string NotFound(Type type, string? id) =>
        $"{Prefix}{Colored(type.Name, "red")}{(id == null ? "" : " with id:" + Colored(id, "red"))} not found in DiContainer";
}
