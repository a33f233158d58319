namespace Tumbrix.Core;

/// <summary>Ids for bullets, missiles and sounds: 1, 2, 3 ..., never the same twice in a run.</summary>
public static class IdGenerator
{
    static int id;

    static IdGenerator() => App.OnReset += () => id = 0;

    public static int GetNewId() => ++id;
}
