namespace Tumbrix.Director;

/// <summary>Prints one configuration with all its values, to be edited and put into the folder RemoteConfig.</summary>
static class ConfigCopy
{
    public static bool Print(string className)
    {
        var registry = new RemoteConfigsManager();
        if (
            Array.Find(typeof(RemoteConfigsManager).GetProperties(), entry => entry.PropertyType.Name == className)?.GetValue(registry)
            is RemoteConfigs config
        )
        {
            Console.WriteLine(ConfigJson.WriteFile(config));
            return true;
        }

        Console.Error.WriteLine($"There is no configuration named {className}.");
        return false;
    }
}
