namespace Tumbrix.Sdk.Adverts;

/// <summary>Reports when the advert SDK is ready, which is one frame after its start.</summary>
public sealed class MediationAdapter
{
    bool isInitialized;

    internal MediationAdapter() => NextFrame.Run(Initialize);

    /// <summary>Raised only once. Check <see cref="IsSdkInitialized"/> before you add a handler.</summary>
    public event Action? OnSdkInitialized;

    public bool IsSdkInitialized() => isInitialized;

    void Initialize()
    {
        isInitialized = true;
        Guard.Raise(OnSdkInitialized);
    }
}
