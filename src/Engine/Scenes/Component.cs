namespace Tumbrix.Engine.Scenes;

/// <summary>Behaviour or looks on a <see cref="SceneObject"/>. An exception in a hook such as OnUpdate is only logged.</summary>
public abstract class Component
{
    bool isEnabled = true;
    bool isAnnounced;
    bool isCreated;
    List<Routine>? routines;

    public SceneObject Object { get; private set; } = null!;
    public Transform Transform => Object.Transform;

    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            isEnabled = value;
            Refresh();
        }
    }

    /// <summary>
    /// Whether the component is enabled and its object active in the tree: true from <see cref="OnEnable"/> until <see cref="OnDisable"/>.
    /// </summary>
    public bool IsOn { get; private set; }

    /// <summary>
    /// Raised when the component is destroyed; unlike <see cref="OnDestroy"/>, even if <see cref="OnCreate"/> was never called.
    /// </summary>
    public event Action? Destroyed;

    internal Hook Hooks { get; private set; }
    internal bool IsRemoved { get; private set; }
    internal bool HasStarted { get; set; }

    /// <summary>Counts how often the component was switched on or off. <see cref="Updates"/> drops entries with an older count.</summary>
    internal int Switches { get; private set; }

    bool ShouldBeOn => isEnabled && isCreated && !IsRemoved && Object.IsActiveInTree;

    /// <summary>
    /// Runs the first step at once. The routine ends when the object is no longer active in the tree; on an inactive object it never
    /// starts.
    /// </summary>
    public Routine Start(IEnumerator<Wait> steps) =>
        Object.IsActiveInTree && !IsRemoved ? Routines.Start(steps, routines ??= []) : Routine.Ended;

    public void Stop(Routine? routine) => routine?.Stop();

    public void StopAll() => Routines.StopAll(routines);

    /// <summary>Takes this component off its object for good; the object lives on.</summary>
    public void Remove()
    {
        if (IsRemoved)
            return;
        IsRemoved = true;
        Refresh();
        StopAll();
        if (isCreated)
            Run(Hook.Destroy);
        Destroyed?.Invoke();
        if (!Object.IsDestroyed)
            Object.ComponentList.Remove(this);
    }

    public override string ToString() => $"{GetType().Name} on {Object}";

    /// <summary>Called once, when the object is first active in the tree.</summary>
    protected virtual void OnCreate() { }

    protected virtual void OnEnable() { }

    /// <summary>Called once, before the first update of any kind.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnUpdate() { }

    protected virtual void OnLateUpdate() { }

    protected virtual void OnFixedUpdate() { }

    protected virtual void OnDisable() { }

    /// <summary>Called only if <see cref="OnCreate"/> has been called.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>A collider of this object has begun to touch another. Called even while this component is not enabled.</summary>
    protected virtual void OnTouchEnter(Collider other) { }

    /// <summary>Called in every fixed step while the touch lasts, except the first.</summary>
    protected virtual void OnTouchStay(Collider other) { }

    /// <summary>Called also when either collider is switched off or destroyed, before any <see cref="OnDisable"/>.</summary>
    protected virtual void OnTouchExit(Collider other) { }

    /// <summary>Called when the player presses this object, or a child that doesn't handle presses.</summary>
    protected virtual void OnPress() { }

    /// <summary>Called when a press ends or becomes a drag of another object, unless this component is switched off by then.</summary>
    protected virtual void OnRelease() { }

    protected virtual void OnClick() { }

    protected virtual void OnDragStart() { }

    /// <param name="by">The movement in screen pixels. Y points up.</param>
    protected virtual void OnDrag(Vector2 by) { }

    protected virtual void OnDragEnd() { }

    internal void Join(SceneObject owner)
    {
        Object = owner;
        Hooks = Scenes.Hooks.Of(GetType());
    }

    internal void Announce()
    {
        if (isAnnounced)
            return;
        isAnnounced = true;
        Scene.RaiseMade(this);
    }

    internal void Create()
    {
        if (isCreated || IsRemoved || !Object.IsActiveInTree)
            return;
        isCreated = true;
        Announce();
        Run(Hook.Create);
    }

    /// <summary>Updates <see cref="IsOn"/>, and calls <see cref="OnEnable"/> or <see cref="OnDisable"/> if it has changed.</summary>
    internal void Refresh()
    {
        Withdraw();
        if (IsOn == ShouldBeOn)
            return;
        IsOn = !IsOn;
        Switches++;
        if (IsOn)
            Updates.Join(this);
        Run(IsOn ? Hook.Enable : Hook.Disable);
    }

    internal void Withdraw()
    {
        if (IsOn && !ShouldBeOn)
            BeforeDisable();
    }

    /// <summary>
    /// Called on all components that are switched off together, before the first <see cref="OnDisable"/>; perhaps more than once.
    /// </summary>
    private protected virtual void BeforeDisable() { }

    internal void Run(Hook hook, Collider? other = null)
    {
        if ((Hooks & hook) == 0)
            return;
        try
        {
            Call(hook, other!);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"On{hook} of {this}");
        }
    }

    void Call(Hook hook, Collider other)
    {
        // csharpier-ignore
        switch (hook)
        {
            case Hook.Create: OnCreate(); break;
            case Hook.Enable: OnEnable(); break;
            case Hook.Start: OnStart(); break;
            case Hook.Update: OnUpdate(); break;
            case Hook.LateUpdate: OnLateUpdate(); break;
            case Hook.FixedUpdate: OnFixedUpdate(); break;
            case Hook.Disable: OnDisable(); break;
            case Hook.Destroy: OnDestroy(); break;
            case Hook.TouchEnter: OnTouchEnter(other); break;
            case Hook.TouchStay: OnTouchStay(other); break;
            case Hook.TouchExit: OnTouchExit(other); break;
            case Hook.Press: OnPress(); break;
            case Hook.Release: OnRelease(); break;
            case Hook.Click: OnClick(); break;
            case Hook.DragStart: OnDragStart(); break;
            case Hook.Drag: OnDrag(PointerHooks.DraggedBy); break;
            case Hook.DragEnd: OnDragEnd(); break;
        }
    }
}
