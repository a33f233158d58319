namespace Tumbrix.Core;

/// <summary>Ids for bullets, missiles and sounds: 1, 2, 3 and so on. The count starts again when the engine is reset.</summary>
public static class IdGenerator
{
    static int id;

    static IdGenerator() => App.OnReset += () => id = 0;

    public static int GetNewId() => ++id;
}
