namespace Tumbrix.Ui.Framework;

/// <summary>Creates screens from their templates.</summary>
public interface IUIElementFactory
{
    T CreateInstance<T>(Template<T> template, Transform parent)
        where T : class;
}
