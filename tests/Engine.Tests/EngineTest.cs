namespace Tumbrix.Engine.Tests;

/// <summary>Starts each test with an empty engine. A logged error fails the test, unless <see cref="TakeErrors"/> returned it.</summary>
public abstract class EngineTest : IDisposable
{
    readonly List<string> errors = [];

    protected EngineTest()
    {
        App.Reset();
        Log.Printed = null;
        App.Logged += line =>
        {
            if (line.Level == LogLevel.Error)
                errors.Add(line.ToString());
        };
    }

    public virtual void Dispose()
    {
        App.Reset();
        GC.SuppressFinalize(this);
        Assert.True(errors.Count == 0, string.Join('\n', errors));
    }

    protected static void Step(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
            App.Step();
    }

    protected List<string> TakeErrors()
    {
        List<string> taken = [.. errors];
        errors.Clear();
        return taken;
    }
}
