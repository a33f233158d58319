using System.Security.Cryptography;
using Newtonsoft.Json;

namespace Tumbrix.Backend.Accounts;

/// <summary>Stores what the device needs to sign in to its account, separately for each server.</summary>
public static class Credentials
{
    static string DeviceKey => ServerKeys.Here("nakama.device_id");
    static string TokenKey => ServerKeys.Here("nakama.token");
    static string LoginStateKey => ServerKeys.Here("nakama.login_state");

    /// <summary>
    /// The id with which the device signs in. It is stored so that it outlives a lost save: without the id, an account that has no other
    /// sign-in can't be reached again.
    /// </summary>
    public static string DeviceId
    {
        get => Preferences.Get(DeviceKey) is { Length: > 0 } id ? id : DeviceId = NewDeviceId();
        internal set
        {
            Preferences.SetLasting(DeviceKey, value);
            Preferences.Commit();
        }
    }

    internal static Session? Session
    {
        get
        {
            try
            {
                return ApiJson.Read<Session>(Preferences.Get(TokenKey));
            }
            catch (JsonException)
            {
                return null;
            }
        }
        set => Preferences.Set(TokenKey, value is null ? "" : ApiJson.Write(value));
    }

    /// <summary>The sign-in that the account is linked with, if any.</summary>
    internal static ELoginType? Login
    {
        get => Enum.TryParse<ELoginType>(Preferences.Get(LoginStateKey), out var type) ? type : null;
        set => Preferences.Set(LoginStateKey, value.ToString() ?? "");
    }

    public static void ForgetSession()
    {
        Preferences.Delete(LoginStateKey);
        Preferences.Delete(TokenKey);
    }

    /// <summary>Restores the lasting copy of the device's id if that copy is missing.</summary>
    internal static void KeepDeviceId()
    {
        if (Preferences.Get(DeviceKey) is { Length: > 0 } id)
            DeviceId = id;
    }

    internal static string NewDeviceId() => RandomNumberGenerator.GetHexString(32, lowercase: true);
}
