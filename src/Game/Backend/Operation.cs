namespace Tumbrix.Backend;

/// <summary>A feature's call to the backend, made at most once in a cooldown.</summary>
public abstract class Operation<TRequest, TReply>(float cooldownSeconds, NakamaServer server, Action<TReply> onSuccess)
    where TRequest : notnull
{
    double lastAccepted = double.NegativeInfinity;

    /// <summary>Whether the last request failed without being refused by the backend. Nothing repeats the request automatically.</summary>
    public bool IsRetrying { get; private set; }

    /// <summary>The path to which the request is posted, such as "/v2/updatecheck".</summary>
    protected abstract string ServerCall { get; }

    /// <summary>
    /// A call inside the cooldown is dropped. A call made offline or signed out is dropped too, and still starts the cooldown.
    /// </summary>
    public void Execute(TRequest request)
    {
        if (Time.RealNow - lastAccepted < cooldownSeconds)
            return;
        lastAccepted = Time.RealNow;
        if (!Network.IsReachable || !server.IsUserAuthenticated)
            return;
        IsRetrying = false;
        server.Client.Call(ServerCall, request, onSuccess, OnApiFailure, OnGenericFailure);
    }

    void OnApiFailure(ApiResponseException refusal) => Log.Error($"Error in operation APi {GetType().Name} event {refusal.Message}");

    void OnGenericFailure(Exception failure)
    {
        Log.Warning($"Generic error in operation {GetType().Name} event {failure.Message}");
        IsRetrying = true;
    }
}
