using Tumbrix.Meta.MapEvent.World;

namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>
/// A bubble on the map, or on a popup over the map. It closes when the map is zoomed, another tab is selected or the game loses the focus.
/// </summary>
public abstract class MapNestedPopup<TProps> : BubblePopup<TProps>
    where TProps : MapNestedPopupProperties
{
    [Inject]
    readonly MapCameraController? mapCameraController;

    protected sealed override BubblePlacement Anchors(TProps properties) =>
        new(Vector2.Zero, properties.Position, properties.Position) { NeedsHeightBelow = false };

    protected override void OnCreated()
    {
        SignalHub.Get<OnNavBarTabChanged>().AddListener((_, _) => UI_Close(), this);
        App.Focused += CloseUnlessPresent;
        App.Paused += CloseUnlessPresent;
    }

    protected override void OnDestroyed()
    {
        App.Focused -= CloseUnlessPresent;
        App.Paused -= CloseUnlessPresent;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        if (mapCameraController is { IsZooming: true })
            UI_Close();
    }

    void CloseUnlessPresent(bool _)
    {
        if (App.IsPaused || !App.IsFocused)
            UI_Close();
    }
}

/// <summary>A map bubble without properties of its own.</summary>
[Unused("bubbles derive from MapNestedPopup")]
abstract class MapNestedPopupBase : MapNestedPopup<MapNestedPopupProperties>;
