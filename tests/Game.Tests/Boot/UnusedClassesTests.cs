/*
 * Searches the compiled game for classes and tuning fields that nothing uses, and compares the
 * result with the attributes that mark them. For classes, ReachFrom spreads from a set of starting
 * types through everything that Named finds in their declarations and method bodies, and collects
 * the outermost classes in reached. For tuning, the fields found by TuningIn are compared with the
 * fields that some instruction reads. Both rest on Operands, which decodes the bytes of a method
 * body and resolves the members they refer to.
 */
using System.Reflection;
using System.Reflection.Emit;
using Tumbrix.Desktop;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Boot;

/// <summary>Finds unused classes by following the compiled code from the program and from what the game finds by reflection.</summary>
[Trait("When", "Always")]
public sealed class UnusedClassesTests
{
    /// <summary>
    /// DeclaredOnly leaves inherited members to the type that declares them, which is reached
    /// through BaseType.
    /// </summary>
    const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Assembly program = typeof(Rehearsal).Assembly;
    static readonly Assembly game = typeof(GameScreen).Assembly;

    /// <summary>
    /// Types that can be assigned to one of these are starting points unless they are abstract,
    /// since no compiled reference needs to lead to them.
    /// </summary>
    static readonly Type[] foundByTheirBase =
    [
        typeof(IBindings),
        typeof(RemoteConfigs),
        typeof(ISavedRecord),
        typeof(BaseServerData),
        typeof(IPreparedAtStart),
        typeof(ShopSectionView),
    ];

    /// <summary>
    /// Maps an instruction to the kind of operand that follows it. Two-byte codes are negative as a
    /// short, so the cast to ushort comes first: -511 becomes 0xFE01, the number that Operands puts
    /// together from its two bytes.
    /// </summary>
    static readonly Dictionary<int, OperandType> operands = typeof(OpCodes)
        .GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => (int)(ushort)code.Value, code => code.OperandType);

    /// <summary>
    /// Holds outermost classes of the two assemblies and grows with each call of ReachFrom.
    /// </summary>
    readonly HashSet<Type> reached = [];

    [Fact]
    public void Classes_that_the_game_never_uses_are_marked_and_no_others()
    {
        var marked = game.GetTypes().Where(type => type.IsDefined(typeof(UnusedAttribute))).ToList();

        ReachFrom(program.GetTypes().Concat(game.GetTypes().Where(IsFound)));
        // This check has to come before the next ReachFrom, which adds the marked classes
        // themselves.
        Assert.Empty(from type in marked where reached.Contains(type) select type.Name);

        // Whatever just a marked class uses counts as reached from here on, so it needs no mark of
        // its own.
        ReachFrom(marked);
        Assert.Empty(
            from type in game.GetTypes()
            where !type.IsNested && !reached.Contains(type) && !HoldsOnlyConstants(type)
            select type.Name
        );
    }

    [Fact]
    public void Tuning_that_nobody_reads_is_marked_and_no_other()
    {
        // Storing into a field does not count as reading it, while loading its value or its
        // address does. Module and token identify a field regardless of the type through which it
        // was looked up.
        var read = game.GetTypes()
            .Concat(program.GetTypes())
            .SelectMany(type => type.GetMembers(Declared).OfType<MethodBase>())
            .SelectMany(Operands)
            .Where(operand => operand.Instruction != OpCodes.Stfld.Value)
            .Select(operand => (operand.Member.Module, operand.Member.MetadataToken))
            .ToHashSet();
        HashSet<Type> known = [];
        Assert.Empty(
            from field in GameClasses.Of<RemoteConfigs>().SelectMany(config => TuningIn(config, known))
            where field.IsDefined(typeof(NotReadAttribute)) == read.Contains((field.Module, field.MetadataToken))
            select $"{field.DeclaringType!.Name}.{field.Name}"
        );
    }

    /// <summary>The fields of a configuration, including those of the rows in its lists.</summary>
    static IEnumerable<FieldInfo> TuningIn(Type type, HashSet<Type> known)
    {
        // Arrays are unwrapped to the type of their elements.
        if (type.HasElementType)
            return TuningIn(type.GetElementType()!, known);
        // The set stops types that contain themselves from recursing without end, and lets a type
        // shared by several configurations give its fields once. Add comes last, so foreign types
        // and enums are not recorded. They give no fields, but the arguments of a List are still
        // followed to its rows.
        bool isNew = type.Assembly == game && !type.IsEnum && known.Add(type);
        FieldInfo[] fields = isNew ? [.. ConfigContracts.MembersOf(type).OfType<FieldInfo>()] : [];
        return fields
            .Select(field => field.FieldType)
            .Concat(type.GetGenericArguments())
            .SelectMany(part => TuningIn(part, known))
            .Concat(fields);
    }

    static bool IsFound(Type type) =>
        type.IsDefined(typeof(TemplatesAttribute))
        || type.GetCustomAttribute<OnLayerAttribute>() is { LoadOnDemand: false }
        || (!type.IsAbstract && foundByTheirBase.Any(type.IsAssignableTo));

    /// <summary>Compiled code never refers to a class of constants, because the compiler copies their values.</summary>
    static bool HoldsOnlyConstants(Type type) => type.GetMembers(Declared).All(member => member is FieldInfo { IsLiteral: true });

    /// <summary>
    /// Works through a stack until nothing new turns up. Add returns false for a class that is
    /// already known, which ends cycles, and types of other assemblies are dropped. Nested classes
    /// are searched along with their outermost class, so what they use counts as used by it.
    /// </summary>
    void ReachFrom(IEnumerable<Type> types)
    {
        var waiting = new Stack<Type>(types.SelectMany(Parts));
        while (waiting.TryPop(out var type))
            if ((type.Assembly == game || type.Assembly == program) && reached.Add(type))
                foreach (var next in WithNested(type).SelectMany(Named).OfType<Type>().SelectMany(Parts))
                    waiting.Push(next);
    }

    /// <summary>The outermost classes that a type such as <c>List&lt;Outer.Inner[]&gt;</c> is made of.</summary>
    static IEnumerable<Type> Parts(Type type)
    {
        if (type.HasElementType)
            return Parts(type.GetElementType()!);
        // Must come before the climb below, because a type parameter has a declaring type too and
        // would be taken for that class.
        if (type.IsGenericParameter)
            return [];
        // The generic definition makes all uses of a generic class one entry. For the example
        // above, the result is the definition of List, followed by Outer, found from the argument
        // by unwrapping the array and climbing out of Inner.
        var outermost = type.IsGenericType ? type.GetGenericTypeDefinition() : type;
        while (outermost.DeclaringType is { } outer)
            outermost = outer;
        return type.GetGenericArguments().SelectMany(Parts).Prepend(outermost);
    }

    static IEnumerable<Type> WithNested(Type type) => type.GetNestedTypes(Declared).SelectMany(WithNested).Prepend(type);

    /// <summary>
    /// Entries may be null: an interface has no base type, and an attribute's argument need not be
    /// a type. ReachFrom filters them out with OfType.
    /// </summary>
    static IEnumerable<Type?> Named(Type type)
    {
        var members = type.GetMembers(Declared);
        var methods = members.OfType<MethodBase>().ToList();
        var attributes = members.Prepend(type).SelectMany(member => member.CustomAttributes).ToList();
        return
        [
            type.BaseType,
            .. type.GetInterfaces(),
            .. attributes.Select(attribute => attribute.AttributeType),
            .. attributes.SelectMany(attribute => attribute.ConstructorArguments).Select(argument => argument.Value as Type),
            .. members.OfType<FieldInfo>().Select(field => field.FieldType),
            .. methods.SelectMany(method => method.GetParameters()).Select(parameter => parameter.ParameterType),
            .. methods.OfType<MethodInfo>().Select(method => method.ReturnType),
            .. methods.SelectMany(MembersIn).SelectMany(TypesOf),
        ];
    }

    /// <summary>
    /// The type arguments of a generic method count too, so a call such as Get with a class as its
    /// argument reaches that class.
    /// </summary>
    static IEnumerable<Type?> TypesOf(MemberInfo member) =>
        [
            member as Type ?? member.DeclaringType,
            .. member is MethodInfo { IsGenericMethod: true } method ? method.GetGenericArguments() : [],
        ];

    static IEnumerable<MemberInfo> MembersIn(MethodBase method) => Operands(method).Select(operand => operand.Member);

    static IEnumerable<(int Instruction, MemberInfo Member)> Operands(MethodBase method)
    {
        // Abstract methods have no body and give an empty array, so the loop does not run.
        byte[] code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (int at = 0; at < code.Length; )
        {
            int instruction = code[at++];
            // 0xFE announces a two-byte code: the bytes FE 01 become 0xFE01.
            if (instruction == 0xFE)
                instruction = 0xFE00 | code[at++];
            var operand = operands[instruction];
            // These four kinds carry a token for a member or type. Resolving it needs the generic
            // arguments of the surrounding type and method, as the token may mention their
            // parameters. Constructors would throw when asked for theirs, hence the check of
            // IsGenericMethod.
            if (operand is OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType)
                yield return (
                    instruction,
                    method.Module.ResolveMember(
                        BitConverter.ToInt32(code, at),
                        method.DeclaringType!.GetGenericArguments(),
                        method.IsGenericMethod ? method.GetGenericArguments() : []
                    )!
                );
            // Steps over the operand. A wrong size would make the loop read operand bytes as
            // instructions from there on. A switch holds a count and one 4-byte target for each
            // case, so three targets take 4 + 4 * 3 = 16 bytes.
            at += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
                _ => 4,
            };
        }
    }
}
