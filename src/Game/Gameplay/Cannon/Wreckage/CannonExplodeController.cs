using Tumbrix.Gameplay.Fx;

namespace Tumbrix.Gameplay.Cannon.Wreckage;

/// <summary>Blows a cannon's parts apart and brings them back together. The weapon and the wheels add their own parts.</summary>
public sealed class CannonExplodeController : Component
{
    /// <summary>Parts that are seen only in the wreck. There must be at least one, or Restore may never invoke its callback.</summary>
    [Given]
    public CannonPart[] Debris = null!;

    /// <summary>Switched off while the cannon lies in pieces.</summary>
    public List<SceneObject> HideObjects = [];

    /// <summary>Seconds that the parts need for their way back at speed 1.</summary>
    public float RestoreTime = 0.7f;

    /// <summary>The speed of the parts in units a second, before the force of the explosion is added.</summary>
    public Spread LaunchSpeed = (6.5f, 9);

    /// <summary>False for the turret, which has its own death effects.</summary>
    public bool ShowsDeathEffects = true;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly OrderedDictionary<CannonPart, PartTransformData> parts = [];
    readonly List<(FxEnum Kind, SceneObject Effect)> deathEffects = [];
    FxEnum fxDestroyEnum;
    Tween restoring;

    /// <summary>Raised when the parts have set out on their way back.</summary>
    public event Action? RestoreCannon;

    /// <summary>Whether the parts are on their way back.</summary>
    internal bool IsRestoring => restoring.IsActive;

    protected override void OnCreate()
    {
        foreach (var part in Debris)
            AddPart(part, autoRestore: true, autoHide: true);
    }

    /// <summary>Adds a part and remembers its present place.</summary>
    /// <param name="autoRestore">Whether <see cref="Restore"/> brings the part back to that place.</param>
    /// <param name="autoHide">Whether the part is switched off once it is back.</param>
    public void AddPart(CannonPart part, bool autoRestore, bool autoHide) =>
        parts.TryAdd(part, new(autoRestore, autoHide, part.Transform.LocalPosition, part.Transform.LocalAngle));

    public void RemovePart(CannonPart part) => parts.Remove(part);

    public void AddHideElements(IEnumerable<SceneObject> elements) => HideObjects.AddRange(elements);

    public void RemoveHideElements(IEnumerable<SceneObject> elements)
    {
        foreach (var element in elements)
            HideObjects.Remove(element);
    }

    /// <summary>Sets the death effect, which comes with the weapon's look.</summary>
    public void SetFxDestroyEnum(FxEnum fxEnum) => fxDestroyEnum = fxEnum;

    /// <param name="explosionForce">The greater the force, the faster the parts fly.</param>
    public void Explode(Vector3 cannonPosition, float explosionForce)
    {
        restoring.Kill();
        if (ShowsDeathEffects && remoteConfigsManager.FxExtraConfig.FxNewDieFeedback)
        {
            ShowEffect(fxDestroyEnum);
            ShowEffect(FxEnum.FxPlayerDeathExplosion);
        }
        SetHiddenObjectsActive(false);
        foreach (var part in parts.Keys.Where(part => part.IsAlive()))
        {
            // Parts fly mostly upwards. The farther a part is from the middle, the more it also flies outwards.
            float lean = (part.Transform.Position.X - cannonPosition.X) * 50 + Rng.Look.Range(-26f, 26f);
            var direction = Vector2.FromAngle(90 - Math.Clamp(lean, -45, 45));
            part.Object.IsActive = true;
            part.Throw(direction * (LaunchSpeed.Draw() + explosionForce * 1.5f), -Mathf.Sign(lean) * Rng.Look.Range(240f, 720f));
        }
    }

    internal void Restore(float speed, Action? onRestored)
    {
        PutEffectsAway();
        restoring.Kill();
        float seconds = RestoreTime / speed;
        var wayBack = Tween.Sequence().AppendInterval(seconds);
        foreach (var (part, rest) in parts.Where(entry => entry.Value.AutoRestore && entry.Key.IsAlive()))
        {
            if (!part.IsLoose && part.Transform.LocalPosition == rest.LocalPosition)
                continue;
            part.Catch();
            wayBack.Insert(0, part.Transform.MoveLocalTo(rest.LocalPosition, seconds).Ease(Ease.InBack, 1.2f));
            wayBack.Insert(0, part.Transform.RotateLocalTo(rest.LocalAngle, seconds).Ease(Ease.InOutQuad));
        }
        bool isReported = parts.FirstOrDefault() is { Value.AutoRestore: true, Key: var first } && first.IsAlive();
        restoring = wayBack.OnComplete(isReported ? () => Finish(onRestored) : null).TiedTo(Object);
        SetHiddenObjectsActive(true);
        RestoreCannon?.Invoke();
    }

    public void RestoreImmediately()
    {
        PutEffectsAway();
        restoring.Kill();
        foreach (var part in parts.Keys)
            RestorePartImmediately(part);
        HideParts();
    }

    public void RestorePartImmediately(CannonPart part)
    {
        if (!part.IsAlive() || !parts.TryGetValue(part, out var rest))
            return;
        part.Catch();
        part.Transform.LocalPosition = rest.LocalPosition;
        part.Transform.LocalAngle = rest.LocalAngle;
    }

    internal void HideParts()
    {
        foreach (var (part, _) in parts.Where(entry => entry.Value.AutoHide && entry.Key.IsAlive()))
            part.Object.IsActive = false;
    }

    void Finish(Action? onRestored)
    {
        onRestored?.Invoke();
        HideParts();
    }

    void SetHiddenObjectsActive(bool isActive)
    {
        foreach (var hidden in HideObjects.Where(hidden => hidden.IsAlive()))
            hidden.IsActive = isActive;
    }

    void ShowEffect(FxEnum kind)
    {
        if (kind == FxEnum.None || fxManager.GetDeathVFXByEnum(kind) is not { } effect)
            return;
        effect.Transform.SetParent(Transform);
        effect.Transform.LocalPosition = Vector3.Zero;
        deathEffects.Add((kind, effect));
    }

    void PutEffectsAway()
    {
        foreach (var (kind, effect) in deathEffects)
            fxManager.PushDeathVFXByEnum(kind, effect);
        deathEffects.Clear();
    }

    readonly record struct PartTransformData(bool AutoRestore, bool AutoHide, Vector3 LocalPosition, float LocalAngle);
}
