namespace Tumbrix.Ui.Kit;

/// <summary>Gives new elements a parent until they get their place, so that none of them becomes active too early.</summary>
readonly ref struct Workbench(Transform? outer)
{
    public static Transform? Current { get; private set; }

    public static Workbench On(Transform view)
    {
        var bench = new Workbench(Current);
        Current = view;
        return bench;
    }

    public static T New<T>(string name)
        where T : Element, new() => new SceneObject(name, Current).Box.Object.Add<T>();

    public void Dispose() => Current = outer;
}
