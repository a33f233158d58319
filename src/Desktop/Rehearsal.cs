using System.Reflection;
using System.Runtime.CompilerServices;
using Tumbrix.Core.Boot;

namespace Tumbrix.Desktop;

/// <summary>Compiles the game and decodes the sounds in the background. This begins after the start, to keep the start fast.</summary>
public static class Rehearsal
{
    const int MostCompilers = 3;
    const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The game, the sounds and the sprites take a core each.</summary>
    static readonly int spareCores = Environment.ProcessorCount - 3;

    public static void Begin()
    {
        Ahead.Run(Sound.PrepareAll);
        Ahead.Run(CompileEverything);
    }

    /// <summary>Compiles the code in advance, so that the game does not stutter at the first hit. Code for levels comes first.</summary>
    static void CompileEverything()
    {
        var methods =
            from known in new[] { typeof(App), typeof(GameEntry), typeof(Clipper2Lib.Clipper) }
            from type in known.Assembly.GetTypes()
            where !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate))
            orderby known == typeof(Clipper2Lib.Clipper) || type.Namespace?.StartsWith("Tumbrix.Meta", StringComparison.Ordinal) == true
            from method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared))
            where !method.ContainsGenericParameters && method.GetMethodBody() is not null
            select method;
        var cores = new ParallelOptions { MaxDegreeOfParallelism = Math.Clamp(spareCores, 1, MostCompilers) };
        Parallel.ForEach(methods, cores, method => RuntimeHelpers.PrepareMethod(method.MethodHandle));
    }
}
