namespace Tumbrix.Sdk;

/// <summary>What the SDK tells those who waited for the end of its start.</summary>
public readonly record struct TamsekKeltoInitCallbackResult(bool IsAnalyticsAllowed);
