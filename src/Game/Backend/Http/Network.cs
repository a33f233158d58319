namespace Tumbrix.Backend.Http;

/// <summary>The game reaches the backend only through this class.</summary>
public static class Network
{
    /// <summary>Whether requests can reach the backend. A backend that runs inside the process needs no connection.</summary>
    public static bool IsReachable => TamsekKelto.IsInitialized && Transport.IsReachable;

    internal static IHttpTransport Transport => TamsekKelto.Session.Platform.Backend;

    /// <summary>
    /// Sends the request at once, because a game that is quitting runs no further frame. The task never completes in the same frame.
    /// </summary>
    internal static Task<HttpReply> Send(HttpCall call, CancellationToken token = default) => Receive(Transport.Send(call, token));

    internal static async Task<T> Receive<T>(Task<T> request)
    {
        _ = App.Track(request);
        // The request is polled, so that its answer is used in the first frame after App.WaitForRequests.
        await Wait.Until(() => request.IsCompleted);
        return await request;
    }
}
