namespace Tumbrix.Meta.Store;

/// <summary>How many diamonds the packs hold, and the bonus on a first purchase.</summary>
public sealed class DiamondsPacksConfig : RemoteConfigs
{
    public bool IsPurchaseBonusActive;
    public float PurchaseBonusFactor = 2;
    public int PurchaseBonusResetDateDay = 10;
    public int PurchaseBonusResetDateMonth = 2;
    public int PurchaseBonusResetDateYear = 2025;
    public bool IsSlightPackEnabled;
    public bool IsUltimateDoubleSize;

    /// <summary>The diamonds for a rewarded video.</summary>
    public int FreePackAmount = 50;
    public int SuperPackAmount = 500;
    public int SlightPackAmount = 3000;
    public int GoldPackAmount = 7000;
    public int MegaPackAmount = 16000;
    public int LargePackAmount = 40000;
    public int UltimatePackAmount = 110000;

    public override string MinVersion => "4.1.0.0";

    /// <summary>Packs bought before this day have their bonus again. A day that doesn't exist resets nothing.</summary>
    internal DateTime PurchaseBonusResetDate()
    {
        var year = PurchaseBonusResetDateYear;
        var month = PurchaseBonusResetDateMonth;
        var day = PurchaseBonusResetDateDay;
        var exists = year is >= 1 and <= 9999 && month is >= 1 and <= 12 && day >= 1 && day <= DateTime.DaysInMonth(year, month);
        return exists ? new DateTime(year, month, day, 0, 0, 0, DateTimeKind.Utc) : DateTime.MinValue;
    }
}
