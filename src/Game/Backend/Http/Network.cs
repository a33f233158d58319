namespace Tumbrix.Backend.Http;

/// <summary>The game's one way to the backend.</summary>
public static class Network
{
    /// <summary>True while the backend can be asked; always, when it runs inside the process.</summary>
    public static bool IsReachable => TamsekKelto.IsInitialized && Transport.IsReachable;

    internal static IHttpTransport Transport => TamsekKelto.Session.Platform.Backend;

    /// <summary>Sends at once, so that a request made while quitting still leaves. The task never ends inside the call.</summary>
    internal static Task<HttpReply> Send(HttpCall call, CancellationToken token = default) => Receive(Transport.Send(call, token));

    internal static async Task<T> Receive<T>(Task<T> request)
    {
        _ = App.Track(request);
        // The request is polled every frame, because without a window frames run faster than another thread could post the answer.
        await Wait.Until(() => request.IsCompleted);
        return await request;
    }
}
