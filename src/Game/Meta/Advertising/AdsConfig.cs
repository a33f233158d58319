namespace Tumbrix.Meta.Advertising;

/// <summary>How often interstitials are shown, and to whom. "FS" is short for full screen; times are seconds.</summary>
public sealed class AdsConfig : RemoteConfigs
{
    /// <summary>The cooldown when none of <see cref="FSSegments"/> matches the player.</summary>
    [ShortKey("A")]
    public int FSTimeout = 80;

    /// <summary>Whether a rewarded video or a ticket restarts the cooldown.</summary>
    [ShortKey("B")]
    public bool SetFSTimeoutAfterRV = true;

    [ShortKey("C")]
    public bool EnableFSGracePeriod = true;

    /// <summary>The playtime that a new player has without interstitials.</summary>
    [ShortKey("D")]
    public int FSGracePeriod = 600;

    [ShortKey("E")]
    public FSSegmentConfig[]? FSSegments;

    [ShortKey("F")]
    public AudioAdPosition AudioAdPositionAnchor = AudioAdPosition.TopRight;

    [ShortKey("G")]
    public int AudioAdsLogoOffsetX = -100;

    [ShortKey("H")]
    public int AudioAdsLogoOffsetY = -230;

    [ShortKey("I")]
    public bool EnableShopTeaserNoAdsAfterPurchase;

    [ShortKey("J")]
    public bool EnableNoAdsAfterAnyPurchase;

    [ShortKey("K")]
    public bool ShowAdsExplainingPopup;

    [ShortKey("L")]
    public bool ShowAdsExplainingPopupBeforeInter;

    [ShortKey("M")]
    public int MinLevelToShowAdsExplainingPopup = 1;

    public override string MinVersion => "1.0.0.0";

    /// <summary>
    /// The matching segment that begins at the highest level. If two segments begin at the same level, the later one in the list applies.
    /// </summary>
    internal FSSegmentConfig? SegmentFor(int level, bool isPayingUser) =>
        FSSegments
            ?.Where(segment => segment.FromLevel <= level && segment.MatchesPayerStatus(isPayingUser))
            .Reverse()
            .MaxBy(segment => segment.FromLevel);
}

/// <summary>How often some players see interstitials, from <see cref="FromLevel"/> on.</summary>
public sealed class FSSegmentConfig
{
    [ShortKey("A")]
    public int FromLevel;

    [ShortKey("B")]
    public PayerStatus PayerStatus;

    [ShortKey("C")]
    public int CooldownSeconds;

    /// <summary>The time without interstitials after each start of the game.</summary>
    [ShortKey("D")]
    public int SessionGracePeriod;

    internal bool MatchesPayerStatus(bool isPayingUser) => PayerStatus.HasFlag(isPayingUser ? PayerStatus.Payer : PayerStatus.NonPayer);
}

[Flags]
public enum PayerStatus
{
    None = 0,
    NonPayer = 1,
    Payer = 2,
}

/// <summary>The spot of the screen that an audio advert's logo is anchored to.</summary>
public enum AudioAdPosition
{
    TopLeft = 0,
    TopCenter = 1,
    TopRight = 2,
    CenterLeft = 3,
    Centered = 4,
    CenterRight = 5,
    BottomLeft = 6,
    BottomCenter = 7,
    BottomRight = 8,
}
