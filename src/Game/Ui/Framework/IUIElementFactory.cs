namespace Tumbrix.Ui.Framework;

/// <summary>Makes the framework's copies of screens.</summary>
public interface IUIElementFactory
{
    T CreateInstance<T>(Template<T> template, Transform parent)
        where T : class;
}
