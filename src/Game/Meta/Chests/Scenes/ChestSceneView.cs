namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>Shows a chest of any kind, with the light and sparks around it.</summary>
sealed class ChestSceneView : Component
{
    const float AnimationTime = 6.2f;
    const float ShakeSpeedUp = 0.06f;

    [Given]
    public Dictionary<string, ChestModel> Models = null!;

    [Given]
    public Renderer BackVfx = null!;

    [Given]
    public SceneObject Rays = null!;

    [Given]
    public Particles ShineVfx = null!;

    [Given]
    public Particles ShakeVfx = null!;

    [Given]
    public Particles OpenVfx = null!;

    [Given]
    public Particles LandVfx = null!;

    Routine? shakeCo;

    public ChestType ChestType
    {
        get;
        set
        {
            field = value;
            foreach (var (name, model) in Models)
                model.Root.IsActive = name == value.PictureName();
            TintLight(Light);
        }
    }

    public Animator? CurrentChestAnimator => CurrentModel?.Animator;

    /// <summary>The colour of the light around this kind of chest.</summary>
    public Color Light => CurrentModel?.Light ?? White;

    ChestModel? CurrentModel => Models.GetValueOrDefault(ChestType.PictureName());

    protected override void OnCreate() => ChestType = ChestType.DailyChest;

    public void SetIdle() => CurrentChestAnimator?.Play(ChestModel.Idle);

    public void SetOpening() => CurrentChestAnimator?.Play(ChestModel.Open);

    /// <summary>Lets the chest land on the ground, in a cloud of dust.</summary>
    public void Land()
    {
        if (CurrentChestAnimator?.IsIn(ChestModel.Idle) != true)
            return;
        CurrentChestAnimator.Play(ChestModel.Land);
        Switch(LandVfx, isOn: true);
    }

    public void SetBackVfxEnabled(bool isOn) => BackVfx.Object.IsActive = isOn;

    public void SetShakeVfx(bool isOn) => Switch(ShakeVfx, isOn);

    public void SetOpenVfx(bool isOn)
    {
        Switch(OpenVfx, isOn);
        Rays.IsActive = isOn;
    }

    /// <summary>While the shine is on, the chest also throws sparks, more and more often.</summary>
    public void SetShineVfx(bool isOn)
    {
        Switch(ShineVfx, isOn);
        shakeCo?.Stop();
        shakeCo = isOn ? Start(Shake()) : null;
        if (!isOn)
            SetShakeVfx(false);
    }

    static void Switch(Particles effect, bool isOn)
    {
        effect.Stop(clear: true);
        if (isOn)
            effect.Play();
    }

    void TintLight(Color light)
    {
        // Nearly white, because the full colour looks muddy on the violet stage.
        BackVfx.Color = Color.Lerp(light, White, 0.85f).WithAlpha(BackVfx.Alpha);
        ShakeVfx.Color = light;
        foreach (var part in Rays.All<Renderer>(inactive: true).Concat(OpenVfx.Object.All<Renderer>()))
            if (part.Object.Tag == ChestTemplates.TintedTag)
                part.Color = light.WithAlpha(part.Alpha);
    }

    IEnumerator<Wait> Shake()
    {
        for (float wait = AnimationTime; ; wait -= ShakeSpeedUp)
        {
            yield return Wait.RealSeconds(wait);
            SetShakeVfx(true);
        }
    }
}
