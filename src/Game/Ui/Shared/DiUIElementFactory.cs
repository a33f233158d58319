namespace Tumbrix.Ui.Shared;

/// <summary>Makes the game's screens. The <c>[Inject]</c> fields of their components are filled as in any other object.</summary>
sealed class DiUIElementFactory : IUIElementFactory
{
    public T CreateInstance<T>(Template<T> template, Transform parent)
        where T : class => template.Copy(parent);
}
