/*
 * The store's state, which PurchaseMediator tells a listener when it registers.
 */
namespace Tumbrix.Sdk.Purchases;

public enum IAPInitializationState
{
    Disabled = 0,
    NotInitialized = 1,
    InitializationInProgress = 2,
    InitializationFailed = 3,
    Initialized = 4,
}
