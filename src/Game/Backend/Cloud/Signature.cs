using System.Security.Cryptography;
using System.Text;

namespace Tumbrix.Backend.Cloud;

/// <summary>
/// Signatures by which an account's devices tell their saves apart. They depend on the computer: a save that was copied to another
/// computer gets a new signature there, so that neither computer takes the other's uploads for its own.
/// </summary>
static class Signature
{
    const char Separator = '-';
    const int DigitsOfComputer = 8;

    const string HomeKey = "nakama.home";

    /// <summary>Returns a new signature. Writes no preferences, because other threads call this method too.</summary>
    public static string New() => NameHere(Guid.NewGuid().ToString("N"));

    public static string OnThisComputer(string signature)
    {
        if (App.Machine.Id.Length > 0 && !Preferences.Has(HomeKey))
            Preferences.Set(HomeKey, HashOfComputer());
        return NameHere(signature.Split(Separator)[0]);
    }

    static string NameHere(string save) => $"{save}{Separator}{Hash(save + (IsAtHome() ? App.Machine.Name : App.Machine.Id))}";

    /// <summary>Whether signatures use the computer's name, as in older saves. Otherwise, they use the computer's id.</summary>
    static bool IsAtHome() => App.Machine.Id.Length == 0 || !Preferences.Has(HomeKey) || Preferences.Get(HomeKey) == HashOfComputer();

    static string HashOfComputer() => Hash(HomeKey + App.Machine.Id);

    static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..DigitsOfComputer];
}
