using System.Security.Cryptography;
using System.Text;

namespace Tumbrix.Backend.Cloud;

/// <summary>
/// Names that a save gives to itself before its account's other devices. They hold for one computer: a folder that was copied
/// to another lives on under two names, and neither takes the other's uploads for its own.
/// </summary>
static class Signature
{
    const char Separator = '-';
    const int DigitsOfComputer = 8;

    const string HomeKey = "nakama.home";

    /// <summary>Only reads: records are also made on other threads, to try them out.</summary>
    public static string New() => NameHere(Guid.NewGuid().ToString("N"));

    public static string OnThisComputer(string signature)
    {
        if (App.Machine.Id.Length > 0 && !Preferences.Has(HomeKey))
            Preferences.Set(HomeKey, HashOfComputer());
        return NameHere(signature.Split(Separator)[0]);
    }

    static string NameHere(string save) => $"{save}{Separator}{Hash(save + (IsAtHome() ? App.Machine.Name : App.Machine.Id))}";

    /// <summary>The first computer goes by its name, as in every save there is. One to which the folder was copied may have the same.</summary>
    static bool IsAtHome() => App.Machine.Id.Length == 0 || !Preferences.Has(HomeKey) || Preferences.Get(HomeKey) == HashOfComputer();

    static string HashOfComputer() => Hash(HomeKey + App.Machine.Id);

    static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..DigitsOfComputer];
}
