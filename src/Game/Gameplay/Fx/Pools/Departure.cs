namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>Fades an effect out before it goes back to its pool.</summary>
sealed class Departure : Component
{
    CanvasGroup group = null!;
    Vector3 size;
    Vector3 change;
    float seconds;
    float age;
    Action? giveBack;

    /// <param name="growth">The factors by which the effect has grown at the end.</param>
    public static void Begin(SceneObject effect, Vector3 growth, Action giveBack, float seconds = 0.2f)
    {
        if (effect.IsActiveInTree)
            (effect.Get<Departure>() ?? effect.Add<Departure>()).Leave(growth, giveBack, seconds);
        else
            giveBack();
    }

    protected override void OnCreate() => group = Object.Add<CanvasGroup>();

    protected override void OnUpdate()
    {
        if (giveBack is null)
            return;
        age += Time.RealDelta / seconds;
        Transform.LocalScale = size + change * Ease.OutQuad.At(Math.Min(age, 1));
        group.Alpha = 1 - age * age;
        if (age >= 1)
            End();
    }

    protected override void OnDisable() => End();

    void Leave(Vector3 growth, Action whenOver, float duration)
    {
        seconds = duration;
        size = Transform.LocalScale;
        change = size * growth - size;
        age = 0;
        giveBack = whenOver;
    }

    // The size is not restored: the pool sets it at the next spawn.
    void End()
    {
        var whenOver = giveBack;
        giveBack = null;
        group.Alpha = 1;
        whenOver?.Invoke();
    }
}
