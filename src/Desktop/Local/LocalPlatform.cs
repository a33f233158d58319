using Tumbrix.Desktop.Server;
using IoPath = System.IO.Path;

namespace Tumbrix.Desktop.Local;

/// <summary>Puts the desktop's stand-ins together as the game's <see cref="Platform"/>.</summary>
public static class LocalPlatform
{
    /// <param name="folder">Where the stand-ins keep their files; with null they keep everything in memory.</param>
    /// <param name="settings">Used in place of the folder's settings file.</param>
    public static Platform Create(string? folder, LocalSettings? settings = null)
    {
        settings ??= ReadSettings(In("settings.json"));
        var server = settings.ServerAddress is "" or null ? null : WebTransport.To(settings);
        return new Platform(
            new LocalAdvertiser(settings),
            new LocalStorefront(In("store.json"), settings.Store, TestCheckout.Ask)
            {
                ApprovalSeconds = settings.PurchaseApprovalSeconds,
                RenewsSubscriptions = settings.RenewSubscriptions,
            },
            new FolderRemoteItems(In(settings.RemoteConfigFolder ?? "")),
            new AnalyticsLog(settings.AnalyticsLog ? In("analytics.log") : null),
            server ?? (IHttpTransport)new LocalBackend(In("backend.json")),
            new LocalSignIn(server is null ? "local-player" : null),
            new LocalNotifications(In("reminders.json"), settings.Reminders)
        )
        {
            ShowsLevelNumbers = settings.ShowLevelNumbers,
            ShowsTrustedTime = settings.ShowTrustedTime,
        };

        string? In(string name) => folder is null ? null : IoPath.Combine(folder, name);
    }

    static LocalSettings ReadSettings(string? path)
    {
        var file = new JsonFile<LocalSettings>(path, isEditedByHand: true);
        if (file.IsNew)
            file.Save();
        return file.Value;
    }

    /// <summary>A desktop has no sign-in of its own. The built-in backend accepts a made-up token; a real server gets none.</summary>
    sealed class LocalSignIn(string? token) : ISignInProvider
    {
        public bool IsStandIn => true;

        public Task<string?> GetToken(ELoginType type) => Task.FromResult(type == ELoginType.Google ? token : null);
    }
}
