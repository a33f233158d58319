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

    public static string New() => OnThisComputer(Guid.NewGuid().ToString("N"));

    public static string OnThisComputer(string signature)
    {
        var save = signature.Split(Separator)[0];
        var computer = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(save + App.Machine.Name)));
        return $"{save}{Separator}{computer[..DigitsOfComputer]}";
    }
}
