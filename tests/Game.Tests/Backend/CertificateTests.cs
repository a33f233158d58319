/*
 * Checks that the HTTPS client breaks off with a server that signed its own certificate, before it
 * sends the authorization header. FirstLine plays the server on the loopback address with the
 * certificate from SelfSigned, while the test sends a request with a token. Both ends are then
 * examined: the client must fail for the right reason, and the server must have read nothing.
 */
using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Authentication;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Tumbrix.Desktop.Local;

namespace Tumbrix.Game.Tests.Backend;

public sealed class CertificateTests : EngineTest
{
    [Fact]
    public void A_server_that_vouches_for_itself_is_refused_before_it_hears_a_token()
    {
        using var certificate = SelfSigned();
        // Port 0 lets the system pick a free one. LocalEndpoint names it only after Start.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        // Accepting and the handshake block, so the server needs a task of its own while the
        // client connects.
        var heard = Task.Run(() => FirstLine(listener, certificate));
        var transport = WebTransport.To(new LocalSettings { ServerAddress = $"https://{listener.LocalEndpoint}" })!;

        var reply = transport.Send(new HttpCall("GET", "/v2/account", authorization: "Bearer secret"), CancellationToken.None);

        var refusal = Assert.Throws<HttpRequestException>(() => Finish(reply));
        // The message must name the root, because a wrong host name or date would also end in an
        // AuthenticationException.
        Assert.Contains("UntrustedRoot", Assert.IsType<AuthenticationException>(refusal.InnerException).Message);
        Assert.Null(Finish(heard));
    }

    /// <summary>
    /// The limit keeps a hanging handshake from blocking the run. GetResult throws the task's own
    /// exception, where Result would wrap it in an AggregateException that Assert.Throws does not
    /// accept.
    /// </summary>
    static T Finish<T>(Task<T> task) => task.WaitAsync(TimeSpan.FromSeconds(30)).GetAwaiter().GetResult();

    /// <summary>A certificate with the right name and dates, so that only its signer is wrong.</summary>
    static X509Certificate2 SelfSigned()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Stranger", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        // The client connects by IP address, so the address has to be among the certificate's
        // names.
        names.AddIpAddress(IPAddress.Loopback);
        request.CertificateExtensions.Add(names.Build());
        using var made = request.CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(200));
        // On Windows, a server can only use a key that has been stored.
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), null);
    }

    /// <summary>The first line of the request; null when the client hangs up without one.</summary>
    static string? FirstLine(TcpListener listener, X509Certificate2 certificate)
    {
        using var client = listener.AcceptTcpClient();
        using var stream = new SslStream(client.GetStream());
        try
        {
            // The client may refuse during the handshake or, as TLS 1.3 allows, after the server's
            // part is over. The read is therefore inside the try as well, and a plain end of the
            // stream also gives null.
            stream.AuthenticateAsServer(certificate);
            return new StreamReader(stream).ReadLine();
        }
        catch (Exception exception) when (exception is IOException or AuthenticationException)
        {
            return null;
        }
    }
}
