namespace Tumbrix.Ui.Shared;

/// <summary>Creates the game's screens from their templates.</summary>
sealed class DiUIElementFactory : IUIElementFactory
{
    public T CreateInstance<T>(Template<T> template, Transform parent)
        where T : class => template.Copy(parent);
}
