namespace Tumbrix.Engine.Animation;

/// <summary>
/// Plays clips as the states of one or more layers:
/// <c>animator.State("Idle", idle).State("Hit", hit, then: "Idle")</c>, later <c>animator.Trigger("Hit")</c>.
/// When its object is switched off, the animator returns to its entry states and clears its parameters.
/// </summary>
public sealed class Animator : ClipPlayer
{
    readonly List<AnimatorLayer> layers = [];
    readonly List<string> triggers = [];
    readonly List<string> usedTriggers = [];
    readonly Dictionary<string, float> parameters = [];

    /// <summary>Returns the layer with this index, and makes it if necessary. Later layers override earlier ones by their weight.</summary>
    public AnimatorLayer Layer(int index)
    {
        while (layers.Count <= index)
            layers.Add(new AnimatorLayer(this));
        return layers[index];
    }

    /// <inheritdoc cref="AnimatorLayer.State"/>
    public AnimatorLayer State(string name, AnimationClip? clip = null, string? then = null) => Layer(0).State(name, clip, then);

    /// <summary>
    /// Enters the state now, on the layers that have it. Its clip starts at <paramref name="progress"/>, a share of its length.
    /// </summary>
    public void Play(string state, float progress = 0)
    {
        foreach (var layer in layers)
            layer.Play(state, progress);
    }

    public bool IsIn(string state)
    {
        foreach (var layer in layers)
        {
            if (layer.Current == state)
                return true;
        }
        return false;
    }

    /// <summary>Sets a trigger. If no transition can use it yet, it stays set.</summary>
    public void Trigger(string name)
    {
        if (!triggers.Contains(name))
            triggers.Add(name);
    }

    public void ResetTrigger(string name) => triggers.Remove(name);

    public void Set(string parameter, float value) => parameters[parameter] = value;

    public void Set(string parameter, bool value) => parameters[parameter] = value ? 1 : 0;

    public float Number(string parameter) => parameters.GetValueOrDefault(parameter);

    public bool IsSet(string parameter) => Number(parameter) != 0;

    /// <summary>Raises all events of the current states' clips, whatever their times.</summary>
    public void RaiseCurrentEvents()
    {
        foreach (var name in layers.SelectMany(layer => layer.EventNames).ToList())
            Raise(name);
    }

    /// <summary>Shows the current poses now instead of later in the frame.</summary>
    public void Evaluate()
    {
        foreach (var layer in layers)
            layer.Blend();
        foreach (var layer in layers)
            layer.Flush();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (Object.IsActiveInTree)
            return;
        triggers.Clear();
        parameters.Clear();
        foreach (var layer in layers)
            layer.ReturnToEntry();
    }

    private protected override void Step(float seconds)
    {
        foreach (var layer in layers)
        {
            if (layer.Switch(triggers) is { } used)
                usedTriggers.Add(used);
        }
        foreach (var used in usedTriggers)
            triggers.Remove(used);
        usedTriggers.Clear();

        for (var i = 0; i < layers.Count && seconds > 0 && Object.IsActiveInTree; i++)
            layers[i].Advance(seconds);
        if (Object.IsActiveInTree)
            Evaluate();
    }
}
