using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared;

/// <summary>
/// A button for a reward that costs a video or a ticket, or is free. A subclass or a listener of the tap asks
/// <see cref="GameAdsManager"/> for the video. The sketch of a subclass has to set <see cref="Button"/>, most simply with
/// <see cref="VideoPush"/>.
/// </summary>
public class RVButton : View
{
    public RewardedVideoTag RvTag;

    [Inject]
    protected readonly HapticsController HapticsController = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly InventoryManager InventoryManager = null!;

    bool isImpressionReported;

    public event Action? OnClicked;

    /// <summary>Raised when the button has refreshed its icon for a video or a ticket.</summary>
    internal event Action? OnUpdated;
    internal event Action<bool>? OnButtonInteractableChanged;

    public Button Button { get; protected set; } = null!;
    public Element? AdsIcon { get; protected set; }
    public Element? VuvarurIcon { get; protected set; }
    public Element? FreeIcon { get; protected set; }

    /// <summary>Whether the screen allows a tap on the button.</summary>
    public bool CanInteract { get; set; } = true;

    /// <summary>Becomes false when the button is hidden.</summary>
    public bool IsFree { get; private set; }

    public bool IsVuvarurAvailable => InventoryManager.Get(InventoryType.Vuvarur) > 0;

    protected override Element Sketch() => VideoPush("CLAIM");

    protected override void OnEnable()
    {
        Button.Tapped += OnRVButtonClicked;
        SignalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged);
        UpdateUI();
        TamsekKelto.SubscribeOnRewardedVideoLoaded(OnRewardedVideoLoadComplete);
    }

    protected override void OnUpdate()
    {
        if (isImpressionReported)
            return;
        isImpressionReported = true;
        TamsekKelto.OnRewardedVideoButtonShown(RvTag.ToString());
    }

    protected override void OnDisable()
    {
        isImpressionReported = false;
        IsFree = false;
        Button.Tapped -= OnRVButtonClicked;
        SignalHub.Get<InventoryChangedSignal>().RemoveListener(OnInventoryChanged);
        TamsekKelto.UnSubscribeOnRewardedVideoLoaded(OnRewardedVideoLoadComplete);
    }

    public virtual void SetFreeReward(bool isFree)
    {
        IsFree = isFree;
        UpdateUI();
    }

    public void SetCanInteract(bool isOn)
    {
        CanInteract = isOn;
        UpdateUI();
    }

    public virtual void UpdateUI()
    {
        SetInteractable(TamsekKelto.IsRewardedVideoAvailable() || IsVuvarurAvailable || IsFree);
        Button.Purpose = IsFree ? Onward : Video;
        var showsFree = IsFree && FreeIcon is not null;
        FreeIcon?.IsShown = showsFree;
        AdsIcon?.IsShown = !showsFree && !IsVuvarurAvailable;
        VuvarurIcon?.IsShown = !showsFree && IsVuvarurAvailable;
        if (!showsFree)
            Guard.Raise(OnUpdated);
    }

    /// <summary>For sketches: makes the standard button, with the three icons before its caption.</summary>
    protected Button VideoPush(string key, bool isBig = false)
    {
        var icons = Stack(AdsIcon = Sign("ui/video"), VuvarurIcon = Sign("currency/ticket").Hidden(), FreeIcon = Sign("ui/gift").Hidden());
        Button = (isBig ? BigPush(Video, key) : Push(Video, key)).With(icons);
        icons.Transform.SiblingIndex = 0;
        return Button;

        Picture Sign(string sprite) => Icon(sprite, isBig ? Sizes.BigButtonIcon : Sizes.ButtonIcon);
    }

    /// <summary>
    /// Disables the button, so that a second tap does nothing. With a ticket it stays enabled, because there is no video to wait for.
    /// </summary>
    protected virtual void OnRVButtonClicked()
    {
        SetInteractable(IsVuvarurAvailable);
        Guard.Raise(OnClicked);
    }

    /// <summary>Whether the look of the button depends on the amount of this currency.</summary>
    protected virtual bool DependsOn(InventoryType type) => type == InventoryType.Vuvarur;

    protected virtual void OnRewardedVideoLoadComplete(bool loaded) => SetInteractable(loaded || IsVuvarurAvailable || IsFree);

    void SetInteractable(bool canBePaid)
    {
        Button.IsInteractable = canBePaid && CanInteract;
        Guard.Raise(OnButtonInteractableChanged, Button.IsInteractable);
    }

    void OnInventoryChanged(InventoryType type, SuperNumber previous, SuperNumber current)
    {
        if (DependsOn(type))
            UpdateUI();
    }
}
