/*
 * Main first takes an optional save folder off the front of the arguments, then matches the rest
 * against the exact forms that Usage lists. Without further arguments the launcher runs the game
 * through Play; the other forms go to the menu and quit, or make a test picture. The result is the
 * exit code, which is 2 for arguments that fit no form.
 */
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Desktop.Showcase;

namespace Tumbrix.Desktop;

static class Program
{
    const string Title = "Tumbrix";
    const string Icon = "ui/app-icon";
    const string Usage = "Usage: play [--save FOLDER] [--test-picture [FILE.png] | --to-menu]";
    const string NoDisplay = "There is no display to play on; '--test-picture picture.png' takes a picture without one.";

    /// <summary>
    /// How many seconds after the start the <see cref="Rehearsal"/> begins. A frame counts as 1/60 s, however long it really takes.
    /// </summary>
    const float SecondsOfTheStart = 1;

    static readonly Color splashColor = Color.Bytes(0x2A, 0x4C, 0xB4);

    static int Main(string[] args)
    {
        string saveFolder = Preferences.UserFolder(Title);
        // This matches only if "--save" comes first and a folder follows. "--save X --to-menu"
        // leaves "--to-menu" for the switch, but "--to-menu --save X" or a lone "--save" ends at
        // the usage text.
        if (args is ["--save", var folder, .. var rest])
        {
            saveFolder = folder;
            args = rest;
        }

        switch (args)
        {
            case []:
                // This comes before the launcher, since a profile can only speed up the compiling
                // that happens after it starts.
                QuickStart.Begin(saveFolder);
                return Launcher.Run(Title, Icon, splashColor, saveFolder, () => Play(saveFolder), NoDisplay);
            case ["--to-menu"]:
                QuickStart.Begin(saveFolder);
                GoToMenu();
                return 0;
            case ["--test-picture"]:
                return Launcher.Run(Title, Icon, splashColor, saveFolder, TestPicture.Build, NoDisplay);
            case ["--test-picture", var file]:
                TestPicture.Save(file);
                return 0;
            default:
                Console.Error.WriteLine(Usage);
                return 2;
        }
    }

    static void Play(string saveFolder)
    {
        GameEntry.Start(LocalPlatform.Create(saveFolder));
        Tween.After(SecondsOfTheStart, Rehearsal.Begin).OnRealTime();
    }

    /// <summary>Starts a new game and draws a tiny picture of the menu. Bench measures how long this takes.</summary>
    static void GoToMenu()
    {
        using var studio = Studio.Open();
        App.Reset();
        // The platform gets no folder here; the save folder serves only QuickStart in this mode.
        GameEntry.Start(LocalPlatform.Create(folder: null));
        // Otherwise the wait for the end of the splash would include its minimal duration.
        RemoteConfigs.GetItemOrDefault<GameCoreConfig>().MinimalSplashDuration = 0;
        var splash = Scene.All<SplashScreenView>().Single();
        new Driver().Until(() => !splash.IsShown, what: "The end of the splash");
        studio.Draw(27, 48);
    }
}
