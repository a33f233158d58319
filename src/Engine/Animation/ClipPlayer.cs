namespace Tumbrix.Engine.Animation;

/// <summary>What <see cref="Animator"/> and <see cref="Timeline"/> share: the clock and the listeners for events.</summary>
public abstract class ClipPlayer : Component
{
    static readonly List<ClipPlayer> enabled = [];
    static readonly List<ClipPlayer> due = [];

    public float Speed = 1;
    public bool OnRealTime;

    readonly Dictionary<string, Action?> listeners = [];

    /// <summary>Calls the action when a clip event of that name is raised.</summary>
    public void On(string name, Action action) => listeners[name] = listeners.GetValueOrDefault(name) + action;

    protected override void OnEnable() => enabled.Add(this);

    protected override void OnDisable() => enabled.Remove(this);

    internal static void StepAll()
    {
        due.AddRange(enabled);
        for (var i = 0; i < due.Count; i++)
            Guard.Run(static player => player.StepIfOn(), due[i]);
        due.Clear();
    }

    internal void Raise(string name) => Guard.Raise(listeners.GetValueOrDefault(name));

    private protected abstract void Step(float seconds);

    void StepIfOn()
    {
        if (IsOn)
            Step((OnRealTime ? Time.RealDelta : Time.Delta) * Math.Max(Speed, 0));
    }
}
