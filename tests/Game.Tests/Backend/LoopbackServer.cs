using System.Collections.Concurrent;
using System.Globalization;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tumbrix.Desktop.Server;

namespace Tumbrix.Game.Tests.Backend;

public enum Fault
{
    None,
    Slow,
    CutOff,
    Refused,
    ServerError,
    Garbage,
    EmptyObject,
}

/// <summary>The built-in backend behind a real socket, with a connection that can be made to fail.</summary>
sealed class LoopbackServer : IDisposable
{
    /// <summary>A port on which nothing listens. If the server closed its own port instead, another test run could take it.</summary>
    const int DeadPort = 1;

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    Fault fault;
    string faultyCall = "";

    public LoopbackServer()
    {
        listener.Start();
        _ = Task.Run(async () =>
        {
            while (true)
                _ = Serve(await listener.AcceptTcpClientAsync());
        });
    }

    public LocalBackend Backend { get; } = new(null);

    /// <summary>Called first, for replies that the built-in backend never gives. When it returns null, the backend answers.</summary>
    public Func<HttpCall, HttpReply?>? Script { get; set; }

    public int Port => fault == Fault.Refused ? DeadPort : ((IPEndPoint)listener.LocalEndpoint).Port;

    /// <summary>The received requests, each in the form "PUT /v2/storage".</summary>
    public ConcurrentQueue<string> Calls { get; } = [];

    /// <summary>Changes the backend's answers before they are sent.</summary>
    public Func<HttpCall, HttpReply, HttpReply> Tamper { get; set; } = (_, reply) => reply;

    /// <summary>Spoils the answers to calls that begin with this text. <see cref="Fault.Refused"/> affects all calls.</summary>
    public void Fail(Fault kind, string call = "")
    {
        fault = kind;
        faultyCall = call;
    }

    public void Dispose() => listener.Stop();

    /// <summary>Answers a call without a socket, but with the same faults.</summary>
    public Task<HttpReply> AnswerInProcess(HttpCall call)
    {
        if (fault == Fault.Refused)
            return Task.FromException<HttpReply>(new HttpRequestException("Refused."));
        var (reply, spoiled) = Answer(call);
        return spoiled switch
        {
            Fault.Slow => Task.FromException<HttpReply>(new TaskCanceledException("Timed out.")),
            Fault.CutOff => Task.FromResult(reply with { Body = reply.Body[..(reply.Body.Length / 2)] }),
            _ => Task.FromResult(reply),
        };
    }

    (HttpReply Reply, Fault Spoiled) Answer(HttpCall call)
    {
        var name = $"{call.Method} {call.Path}";
        Calls.Enqueue(name);
        var spoiled = name.StartsWith(faultyCall, StringComparison.Ordinal) ? fault : Fault.None;
        HttpReply reply;
        lock (Backend)
            reply = spoiled == Fault.ServerError ? new(503, "<h1>Busy</h1>") : Tamper(call, Script?.Invoke(call) ?? Backend.Answer(call));
        var body = spoiled switch
        {
            Fault.Garbage => "\0<html>{[",
            Fault.EmptyObject => "{}",
            _ => reply.Body,
        };
        return (reply with { Body = body }, spoiled);
    }

    async Task Serve(TcpClient client)
    {
        using var connection = client;
        var stream = client.GetStream();
        var (reply, spoiled) = Answer(await Read(new StreamReader(stream, Encoding.Latin1)));
        if (spoiled == Fault.Slow)
        {
            // The server sends nothing until the client gives up.
            _ = await stream.ReadAsync(new byte[1]);
            return;
        }

        var body = Encoding.UTF8.GetBytes(reply.Body);
        await stream.WriteAsync(
            Encoding.ASCII.GetBytes(
                $"HTTP/1.1 {reply.Status} X\r\nDate: Sat, 01 Jan 2000 00:00:00 GMT\r\nConnection: close\r\nContent-Length: {body.Length}\r\n\r\n"
            )
        );
        await stream.WriteAsync(body.AsMemory(0, spoiled == Fault.CutOff ? body.Length / 2 : body.Length));
    }

    static async Task<HttpCall> Read(StreamReader reader)
    {
        var start = (await reader.ReadLineAsync())!.Split(' ');
        Dictionary<string, string> headers = [];
        while (await reader.ReadLineAsync() is { Length: > 0 } line)
            headers[line.Split(": ")[0]] = line.Split(": ")[1];
        var body = new char[int.Parse(headers.GetValueOrDefault("Content-Length", "0"), CultureInfo.InvariantCulture)];
        if (body.Length > 0)
            await reader.ReadBlockAsync(body);
        return new HttpCall(
            start[0],
            start[1],
            body.Length > 0 ? Encoding.UTF8.GetString(Encoding.Latin1.GetBytes(body)) : null,
            headers.GetValueOrDefault("Authorization")
        );
    }
}
