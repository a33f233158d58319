using System.Text;

namespace Tumbrix.Desktop.Local;

/// <summary>Sends requests to a real server. Only a connection to this machine may be unencrypted.</summary>
public sealed class WebTransport : IHttpTransport
{
    /// <summary>In bytes. The replies that the game needs are far shorter, and parsing a longer one would hold up the frame.</summary>
    const int LongestReply = 4 << 20;

    static readonly HttpClient http = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
    {
        MaxResponseContentBufferSize = LongestReply,
    };

    readonly Uri address;
    readonly LocalSettings settings;

    WebTransport(Uri address, LocalSettings settings)
    {
        this.address = address;
        this.settings = settings;
    }

    public bool IsReachable => address.IsLoopback || App.IsOnline;
    public string Address => address.AbsoluteUri.TrimEnd('/');
    public string ServerKey => settings.ServerKey;

    /// <summary>Returns null and logs an error if the address is neither https nor on this machine.</summary>
    public static WebTransport? To(LocalSettings settings)
    {
        if (Trustworthy(settings.ServerAddress) is { } address)
            return new WebTransport(address, settings);
        Log.Error("ServerAddress must begin with https:// unless it is this machine. The built-in backend is used instead.");
        return null;
    }

    public async Task<HttpReply> Send(HttpCall call, CancellationToken token)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(token);
        limit.CancelAfter(TimeSpan.FromSeconds(Math.Clamp(settings.RequestTimeoutSeconds, 0, call.TimeoutSeconds)));
        using var request = new HttpRequestMessage(new HttpMethod(call.Method), Address + call.Path);
        if (call.Authorization is not null)
            request.Headers.TryAddWithoutValidation("Authorization", call.Authorization);
        if (call.Body is not null)
            request.Content = new StringContent(call.Body, Encoding.UTF8, "application/json");

        try
        {
            // The request must finish without the main thread, because tools and tests block that thread while they wait.
            using var response = await http.SendAsync(request, limit.Token).ConfigureAwait(false);
            return new HttpReply((int)response.StatusCode, await response.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false));
        }
        catch (HttpRequestException fault)
        {
            // The message may quote a long part of the reply.
            throw new HttpRequestException(fault.HttpRequestError, Excerpt.Of(fault.Message), fault.InnerException);
        }
    }

    public async Task<DateTimeOffset?> AskTimeElsewhere(float timeoutSeconds, CancellationToken token)
    {
        foreach (var site in settings.TimeSites.Select(Trustworthy).OfType<Uri>())
        {
            using var limit = CancellationTokenSource.CreateLinkedTokenSource(token);
            limit.CancelAfter(TimeSpan.FromSeconds(timeoutSeconds));
            try
            {
                using var response = await http.GetAsync(site, HttpCompletionOption.ResponseHeadersRead, limit.Token).ConfigureAwait(false);
                if (response is { IsSuccessStatusCode: true, Headers.Date: { } date })
                    return date;
            }
            catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
            {
                // The next site is asked.
            }
        }

        return null;
    }

    static Uri? Trustworthy(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var uri) && (uri.Scheme == "https" || (uri.Scheme == "http" && uri.IsLoopback))
            ? uri
            : null;
}
