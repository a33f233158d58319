using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Something on the map that can be tapped. A drag doesn't count as a tap.</summary>
sealed class MapClickable : Component
{
    [Inject]
    readonly MapCameraController mapCameraController = null!;

    public event Action? Clicked;

    public bool IsInteractable { get; set; } = true;

    protected override void OnClick()
    {
        if (IsInteractable && mapCameraController.IsAllowedToClickByCamera && !UiManagerExtensions.IsAnyOpenPending)
            Clicked?.Invoke();
    }
}
