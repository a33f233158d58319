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

    public static string New() => OnThisComputer(Guid.NewGuid().ToString("N"));

    public static string OnThisComputer(string signature)
    {
        var save = signature.Split(Separator)[0];
        return $"{save}{Separator}{Hash(save + (IsAtHome() ? App.Machine.Name : App.Machine.Id))}";
    }

    /// <summary>The first computer goes by its name, as in every save there is. One to which the folder was copied may have the same.</summary>
    static bool IsAtHome()
    {
        if (App.Machine.Id.Length == 0)
            return true;
        var here = Hash(HomeKey + App.Machine.Id);
        if (!Preferences.Has(HomeKey))
            Preferences.Set(HomeKey, here);
        return Preferences.Get(HomeKey) == here;
    }

    static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..DigitsOfComputer];
}
