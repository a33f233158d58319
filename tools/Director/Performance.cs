/*
 * Runs the start of the game and then each line of the script file as a step of its own through
 * Try, which turns an exception or a logged error into false. The script's commands come from the
 * driver, a diary, a rambler and the ICues classes.
 */
using System.IO;

namespace Tumbrix.Director;

/// <summary>Plays a script line by line. Takes a picture and stops at the first line that fails or logs an error.</summary>
sealed class Performance(Stage stage, Options options)
{
    public bool Play()
    {
        if (!File.Exists(options.Subject))
        {
            Console.Error.WriteLine($"There is no script {options.Subject}.");
            return false;
        }

        var script = new Script([stage.Driver, new Diary(), new Rambler(stage), .. GameClasses.Of<ICues>().Select(MakeCues)]);
        // Both && and All stop at the first false, so no line runs after a failed step.
        return Try("the start", () => stage.Begin(options.Language))
            && File.ReadLines(options.Subject)
                .Index()
                .All(line => Try($"{options.Subject}:{line.Index + 1}: {line.Item}", () => script.Run(line.Item)));
    }

    object MakeCues(Type type) => Activator.CreateInstance(type, type.GetConstructor([typeof(Stage)]) is null ? [] : [stage])!;

    bool Try(string step, Action act)
    {
        try
        {
            act();
            // An action that returns normally still fails its step if the game logged an error
            // meanwhile.
            if (stage.TakeErrors() is [var first, ..])
                throw new DriverException($"The game logged an error: {first}");
            return true;
        }
        catch (Exception failure)
        {
            Console.Error.WriteLine($"Failed at {step}\n{(failure is DriverException ? failure.Message : failure)}");
            stage.Driver.Picture("failed");
            return false;
        }
    }
}
