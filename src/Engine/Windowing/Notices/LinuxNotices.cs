using System.Collections.Concurrent;
using Tmds.DBus.Protocol;

namespace Tumbrix.Engine.Windowing.Notices;

/// <summary>Shows notices through the desktop's notification service, which answers on other threads.</summary>
/// <param name="icon">The path of a picture file.</param>
sealed class LinuxNotices(string program, string icon, Action clicked) : INoticeBoard
{
    const string Service = "org.freedesktop.Notifications";
    const string Place = "/org/freedesktop/Notifications";

    /// <summary>The service's name for a click on the notice itself.</summary>
    const string Click = "default";
    const uint NothingReplaced = 0;
    const int UsualDuration = -1;

    readonly ConcurrentBag<uint> shown = [];
    Task<DBusConnection>? connecting;

    public void Show(string title, string text) => ShowOrWarn(title, text).Forget();

    async Task ShowOrWarn(string title, string text)
    {
        try
        {
            await Send(title, text);
        }
        catch (DBusExceptionBase fault)
        {
            Log.Warning($"This desktop shows no notices: {fault.Message}");
        }
    }

    /// <summary>Continues on other threads, because a minimised game runs no frames.</summary>
    async Task Send(string title, string text)
    {
        if (connecting is null or { IsFaulted: true })
            connecting = Connect();
        var bus = await connecting.ConfigureAwait(false);
        uint id = await bus.CallMethodAsync(Notify(bus, title, text), static (reply, _) => reply.GetBodyReader().ReadUInt32())
            .ConfigureAwait(false);
        shown.Add(id);
    }

    async Task<DBusConnection> Connect()
    {
        var bus = new DBusConnection(DBusAddress.Session ?? throw new DBusConnectionException("There is no session bus."));
        await bus.ConnectAsync().ConfigureAwait(false);
        await bus.WatchSignalAsync(
                Service,
                Place,
                Service,
                "ActionInvoked",
                ReadAction,
                Answer,
                ObserverFlags.None,
                emitOnCapturedContext: false
            )
            .ConfigureAwait(false);
        return bus;
    }

    /// <summary>Handles a click on one of this game's notices. The bus also reports clicks on the notices of other programs.</summary>
    void Answer(Notification<(uint Id, string Name)> action)
    {
        if (action.HasValue && action.Value.Name == Click && shown.Contains(action.Value.Id))
            clicked();
    }

    static (uint Id, string Name) ReadAction(Message signal, object? state)
    {
        var reader = signal.GetBodyReader();
        uint id = reader.ReadUInt32();
        return (id, reader.ReadString());
    }

    MessageBuffer Notify(DBusConnection bus, string title, string text)
    {
        using var call = bus.GetMessageWriter();
        call.WriteMethodCallHeader(Service, Place, Service, "Notify", "susssasa{sv}i");
        call.WriteString(program);
        call.WriteUInt32(NothingReplaced);
        call.WriteString(icon);
        call.WriteString(title);
        call.WriteString(text);
        call.WriteArray(new[] { Click, "" });
        call.WriteDictionary(Array.Empty<KeyValuePair<string, VariantValue>>());
        call.WriteInt32(UsualDuration);
        return call.CreateMessage();
    }
}
