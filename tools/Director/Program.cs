/*
 * Runs the config, haptics, gallery or script job that the arguments name. Exit code 2 means that
 * they could not be parsed; a gallery or script gives 0 or 1.
 */
using System.Globalization;
using Tumbrix.Director;
using Tumbrix.Director.DesignAids;

CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
if (args is ["config", var name])
    return ConfigCopy.Print(name) ? 0 : 1;
if (args is ["haptics"])
    return CurveJson.Run();
if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}

using var stage = new Stage(options);
bool hasPassed = options.Subject == "gallery" ? new Gallery(stage, options).Show() : new Performance(stage, options).Play();
return hasPassed ? 0 : 1;
