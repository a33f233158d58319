namespace Tumbrix.Ui.Shared;

/// <summary>The base of the game's screens and popups.</summary>
public abstract class GameScreen<TProps> : UIScreenBase, IGameScreen
    where TProps : ScreenPropertiesBase
{
    /// <summary>The animator of a screen that has animations of its own.</summary>
    public Animator? Animator;
    public bool DontShowBlockBackground;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    /// <summary>The properties of the current opening, if it has any. For the gallery, <c>Sample</c> can set them.</summary>
    public TProps? Properties
    {
        get => CurrentProperties as TProps;
        protected set => CurrentProperties = value;
    }

    public bool RequiresInventoryAbove { get; set; }
    public bool OpenedWithProperties { get; private set; }
    public bool IsNested => CurrentProperties is GameScreenProperties { IsNestedScreen: true } || IsNestedScreen;
    public UIScreenBase? ParentScreen => (CurrentProperties as GameScreenProperties)?.ParentScreen;
    public override bool ShowBackground => !IsNested && !DontShowBlockBackground;

    /// <summary>Whether the screen is nested at every opening, whatever the properties say.</summary>
    protected virtual bool IsNestedScreen => false;

    public virtual void ResetOpenState() => OpenedWithProperties = false;

    protected internal override bool TryAssignProperties(ScreenPropertiesBase properties)
    {
        bool fits = properties is TProps;
        OpenedWithProperties |= fits;
        return fits;
    }
}

/// <summary>A game screen without properties of its own.</summary>
public abstract class GameScreen : GameScreen<ScreenPropertiesBase>;
