namespace Tumbrix.Sdk.Adverts;

/// <summary>Says when adverts can be asked for: from the frame after the SDK's start.</summary>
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
