namespace Tumbrix.Ui.Framework;

/// <summary>Registers a screen: <c>[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]</c>.</summary>
/// <param name="order">The order within the layer, which popups ignore. Screens with a higher order are in front.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OnLayerAttribute(ScreenLayer layer, int order = 0) : Attribute
{
    internal ScreenLayer Layer => layer;
    internal int Order => order;

    /// <summary>
    /// Whether the screen is made at its first opening instead of at start-up. <c>IPreparedAtStart</c> can overrule this.
    /// </summary>
    public bool LoadOnDemand { get; set; }
    public bool DestroyOnClose { get; set; }
}
