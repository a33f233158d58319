namespace Tumbrix.Ui.Shared;

/// <summary>A popup whose tiled background drifts.</summary>
public abstract class AbstractBackgroundScreenPopup : AbstractPopup
{
    protected Picture? Background { get; set; }
    protected Vector2 BackgroundMoveVector { get; set; } = Vector2.UnitX;

    public override void Close()
    {
        base.Close();
        Background?.Image.TileOffset = Vector2.Zero;
    }

    /// <summary>Makes a backdrop with a drifting pattern.</summary>
    protected Picture DriftingBackdrop() => Backdrop().Also(it => Background = it.Transform.Children[0].Object.Get<Picture>());

    protected override void OnUpdate() => Background?.Drift(BackgroundMoveVector);
}
