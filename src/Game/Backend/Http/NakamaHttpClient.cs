using System.Text;

namespace Tumbrix.Backend.Http;

/// <summary>Sends JSON requests for the device's account. Signs in and renews an expired session when a request needs it.</summary>
public sealed class NakamaHttpClient
{
    Task<Session>? signingIn;
    int generation;

    public Session? Session { get; private set; }

    /// <summary>Posts a request. One of the three callbacks is called later, when the outcome is known.</summary>
    public void Call<TReply>(
        string path,
        object request,
        Action<TReply> onSuccess,
        Action<ApiResponseException> onApiFailure,
        Action<Exception> onGenericFailure
    ) => Answer(Send<TReply>("POST", path, request), onSuccess, onApiFailure, onGenericFailure).Forget();

    /// <exception cref="ApiResponseException">The backend refused.</exception>
    /// <exception cref="OperationCanceledException">The account changed meanwhile, so the reply belongs to somebody else.</exception>
    internal async Task<TReply> Send<TReply>(string method, string path, object? request = null)
    {
        var sentIn = generation;
        var session = Session ?? await SignIn();
        try
        {
            return await Unchanged(sentIn, () => SendAs<TReply>(session, method, path, request));
        }
        catch (ApiResponseException refusal) when (refusal.HttpStatusCode == ApiResponseException.Unauthorized && sentIn == generation)
        {
            // The backend has not acted on a request that it refused, so sending it again is safe.
            var renewed = Session is { } current && current != session ? current : await SignIn();
            return await Unchanged(sentIn, () => SendAs<TReply>(renewed, method, path, request));
        }
    }

    /// <summary>Continues with the stored session, if there is one, and drops the replies to all earlier requests.</summary>
    internal void Restart()
    {
        generation++;
        Session = Credentials.Session;
        signingIn = null;
    }

    internal static Task<TReply> SendAs<TReply>(Session session, string method, string path, object? request = null) =>
        Exchange<TReply>(method, path, request, $"Bearer {session.Token}");

    /// <summary>Signs in or renews a session. Such a request needs no session of its own.</summary>
    internal static Task<Session> Authenticate(string path, object request) =>
        Exchange<Session>(
            "POST",
            path,
            request,
            $"Basic {Convert.ToBase64String(Encoding.UTF8.GetBytes($"{Network.Transport.ServerKey}:"))}"
        );

    static async Task Answer<TReply>(
        Task<TReply> call,
        Action<TReply> onSuccess,
        Action<ApiResponseException> onApiFailure,
        Action<Exception> onGenericFailure
    )
    {
        try
        {
            Guard.Raise(onSuccess, await call);
        }
        catch (ApiResponseException refusal)
        {
            Guard.Raise(onApiFailure, refusal);
        }
        catch (Exception exception)
        {
            Guard.Raise(onGenericFailure, exception);
        }
    }

    static async Task<TReply> Exchange<TReply>(string method, string path, object? request, string authorization)
    {
        var reply = await Network.Send(new HttpCall(method, path, request is null ? null : ApiJson.Write(request), authorization));
        return reply.IsSuccess ? ApiJson.Read<TReply>(reply.Body) : throw ApiResponseException.From(reply);
    }

    /// <summary>Calls that find the session missing or expired at the same time share one sign-in.</summary>
    internal Task<Session> SignIn() => signingIn is { IsCompleted: false } ? signingIn : signingIn = SignInAndKeep();

    async Task<Session> SignInAndKeep()
    {
        var session = await Unchanged(generation, RefreshOrAuthenticate);
        Credentials.Session = Session = session;
        return session;
    }

    async Task<Session> RefreshOrAuthenticate()
    {
        try
        {
            if (Session is { } expired)
                return await Authenticate("/v2/account/session/refresh", new { token = expired.RefreshToken });
        }
        catch (ApiResponseException refusal) when (refusal.HttpStatusCode == ApiResponseException.Unauthorized)
        {
            // The refresh token has expired too, so the device signs in with its id.
        }

        return await Authenticate("/v2/account/authenticate/device?create=true", new { id = Credentials.DeviceId });
    }

    async Task<T> Unchanged<T>(int sentIn, Func<Task<T>> call)
    {
        if (sentIn == generation)
        {
            var result = await call();
            if (sentIn == generation)
                return result;
        }

        throw new OperationCanceledException("The account has changed.");
    }
}
