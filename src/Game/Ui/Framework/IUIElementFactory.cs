namespace Tumbrix.Ui.Framework;

/// <summary>Makes the screens for the framework from their templates.</summary>
public interface IUIElementFactory
{
    T CreateInstance<T>(Template<T> template, Transform parent)
        where T : class;
}
