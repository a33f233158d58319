/*
 * Why a purchase failed. The mediator finds the first three itself and passes on the reasons that
 * a checkout reports.
 */
namespace Tumbrix.Sdk.Purchases;

public enum TamsekPurchaseFailureReason
{
    PurchasingUnavailable = 0,
    ExistingPurchasePending = 1,
    ProductUnavailable = 2,
    SignatureInvalid = 3,
    UserCancelled = 4,
    PaymentDeclined = 5,
    DuplicateTransaction = 6,
    ValidationFailure = 7,
    StoreNotConnected = 8,
    PurchaseMissing = 9,
    IAPValidationFailed = 10,
    NotInitialized = 11,
    Unknown = 12,
}
