namespace Tumbrix.Foundations.References;

/// <summary>Copies a template by its address, or returns null when there is none. The copy belongs to the caller.</summary>
public static class AddressablesHelper
{
    public static SceneObject? Instantiate(string address, Transform? parent = null) => Assets.Get<Template>(address)?.CopyObject(parent);

    /// <summary>Copies the template in the next frame, or returns null if the parent has been destroyed by then.</summary>
    public static async Task<SceneObject?> InstantiateAsync(string address, Transform? parent = null)
    {
        var template = await Assets.Load<Template>(address);
        return parent is null || parent.IsAlive() ? template?.CopyObject(parent) : null;
    }
}
