namespace Tumbrix.Engine.Tests.Scenes;

/// <summary>
/// Writes "Object.Hook" into a diary whenever one of its hooks is called, and then runs the action that the test has set for the hook.
/// </summary>
sealed class Witness : Component
{
    public List<string> Diary = [];
    public Dictionary<string, Action> At = [];

    protected override void OnCreate() => Note("Create");

    protected override void OnEnable() => Note("Enable");

    protected override void OnStart() => Note("Start");

    protected override void OnUpdate() => Note("Update");

    protected override void OnLateUpdate() => Note("Late");

    protected override void OnFixedUpdate() => Note("Fixed");

    protected override void OnDisable() => Note("Disable");

    protected override void OnDestroy() => Note("Destroy");

    void Note(string hook)
    {
        Diary.Add($"{Object.Name}.{hook}");
        At.GetValueOrDefault(hook)?.Invoke();
    }
}
