using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>A counter or button in the HUD, which can also be shown for a few seconds only.</summary>
public abstract class BaseInventoryTypeView(InventoryHudType hudType) : LiveView
{
    const float ShowSeconds = 0.15f;
    const float TempShowFadeSeconds = 0.5f;
    const float TempShowSeconds = 3;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    readonly InventoryAboveController inventoryAboveController = null!;

    Tween fade;
    Tween tempShow;
    bool isLeaving;

    public InventoryHudType HudType { get; protected set; } = hudType;

    /// <summary>Whether the counter is shown and not fading out.</summary>
    bool IsStaying => IsShown && !isLeaving;
    CanvasGroup Group => Ensure<CanvasGroup>();

    /// <summary>Whether a tap may open a popup. This is false in a level, and while the counters lie above a popup.</summary>
    protected bool OpensPopups => !inventoryAboveController.IsInventoryAbove && UIManager.IsVisible<NavBarPanel>();

    /// <summary>Whether the counter is hidden again after a <see cref="TempShow"/>.</summary>
    protected virtual bool LeavesAfterTempShow => true;

    internal void SetShown(bool isOn, bool immediate)
    {
        if (isOn)
            Show(immediate);
        else
            Hide();
    }

    internal void Show(bool immediate)
    {
        tempShow.Kill();
        if (!IsStaying)
            FadeIn(immediate ? 0 : ShowSeconds);
    }

    internal void Hide()
    {
        tempShow.Kill();
        fade.Kill();
        IsShown = false;
        isLeaving = false;
        Group.Alpha = 0;
    }

    /// <summary>Shows a hidden counter. After three seconds it disappears again, if <see cref="LeavesAfterTempShow"/> is true.</summary>
    internal void TempShow()
    {
        tempShow.Kill();
        if (IsStaying)
            return;
        FadeIn(TempShowFadeSeconds);
        tempShow = Tween.After(TempShowSeconds, EndTempShow).TiedTo(Object);
    }

    void FadeIn(float seconds)
    {
        fade.Kill();
        Group.Alpha = seconds > 0 ? 0 : 1;
        IsShown = true;
        isLeaving = false;
        if (seconds > 0)
            fade = Group.FadeTo(1, seconds).OnRealTime();
    }

    void EndTempShow()
    {
        if (!LeavesAfterTempShow)
            return;
        isLeaving = true;
        fade = Group.FadeTo(0, ShowSeconds).Ease(Ease.InSine).OnRealTime().OnComplete(Hide);
    }
}
