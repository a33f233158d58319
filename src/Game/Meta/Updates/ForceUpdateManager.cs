using Newtonsoft.Json;
using Tumbrix.Meta.Updates.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Updates;

/// <summary>Asks the backend whether the player should or must update the game.</summary>
public sealed class ForceUpdateManager
{
    internal const float Timeout = 3;
    const string ForceUpdateKey = "ForceUpdateResponse";

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    Routine? check;

    internal bool IsTimeoutExpired { get; private set; }
    internal bool IsResponseRecieved { get; private set; }

    /// <summary>Returns the last saved reply, or a default reply if none can be read.</summary>
    internal static UpdateCheckResponse LoadUpdateCheckAction()
    {
        try
        {
            return Preferences.Has(ForceUpdateKey) ? ApiJson.Read<UpdateCheckResponse>(Preferences.Get(ForceUpdateKey)) : new();
        }
        catch (JsonException)
        {
            Log.Error("Error when loading UpdateCheckResponse from player prefs");
            return new();
        }
    }

    internal static void SaveUpdateCheckAction(UpdateCheckResponse response) => Preferences.Set(ForceUpdateKey, ApiJson.Write(response));

    /// <param name="onFinish">Called when the check ends without a popup, or the player skips the update.</param>
    public void CheckForUpdates(Action? onFinish = null)
    {
        App.Stop(check);
        IsTimeoutExpired = false;
        IsResponseRecieved = false;
        check = App.Start(Check(onFinish));
    }

    IEnumerator<Wait> Check(Action? onFinish)
    {
        UpdateCheckResponse? reply = null;
        double deadline = Time.RealNow + Timeout;
        GetUpdateCheckResponse(answer => reply = answer);
        yield return Wait.Until(() => reply is not null || Time.RealNow >= deadline);
        IsResponseRecieved = reply is not null;
        IsTimeoutExpired = reply is null;
        if (reply is not { Action: UpdateCheckAction.FORCE or UpdateCheckAction.RECOMMEND } verdict)
        {
            onFinish?.Invoke();
            yield break;
        }

        // If the backend answers while the game is still loading, the popup has to wait.
        yield return Wait.Until(() => gameStateManager.ActiveState != GameState.None);
        if (gameStateManager.ActiveState == GameState.Waiting)
            uiManager.Open<ForceUpdatePopup>(new ForceUpdateProperties(verdict.Action, verdict.UpdateUrl, onFinish)).Forget();
        else
            onFinish?.Invoke();
    }

    void GetUpdateCheckResponse(Action<UpdateCheckResponse> onResponse)
    {
        try
        {
            Version(onResponse);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            onResponse(LoadUpdateCheckAction());
        }
    }

    void Version(Action<UpdateCheckResponse> onResponse)
    {
        // The backend knows no desktop platform, so the game sends ANDROID.
        new UpdateCheckOperation(nakamaServer, Keep).Execute(new(UpdateCheckPlatform.ANDROID, BuildRuntimeInfo.Version));

        void Keep(UpdateCheckResponse reply)
        {
            SaveUpdateCheckAction(reply);
            onResponse(reply);
        }
    }
}
