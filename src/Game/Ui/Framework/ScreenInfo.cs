namespace Tumbrix.Ui.Framework;

/// <summary>One screen's entry in the <see cref="UISettings"/>, made from its <see cref="OnLayerAttribute"/>.</summary>
public sealed record ScreenInfo(Type Type, int OrderInLayer, bool LoadOnDemand, bool DestroyOnClose)
{
    public Template<View> Template => Views.TemplateOf(Type);
}
