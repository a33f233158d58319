namespace Tumbrix.Ui.Framework;

/// <summary>One screen's entry in the <see cref="UISettings"/>, as its <see cref="OnLayerAttribute"/> gives it.</summary>
public sealed record ScreenInfo(Type Type, int OrderInLayer, bool LoadOnDemand, bool DestroyOnClose)
{
    public Template<View> Template => Views.TemplateOf(Type);
}
