namespace Tumbrix.Ui.Shared;

/// <summary>Makes the game's screens. Their components are injected like all others, when the scene announces them.</summary>
sealed class DiUIElementFactory : IUIElementFactory
{
    public T CreateInstance<T>(Template<T> template, Transform parent)
        where T : class => template.Copy(parent);
}
