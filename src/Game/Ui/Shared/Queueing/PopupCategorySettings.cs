namespace Tumbrix.Ui.Shared.Queueing;

/// <summary>The rules for the popups that are registered under one id.</summary>
public sealed class PopupCategorySettings
{
    [ShortKey("A")]
    public string Id = "";

    /// <summary>When several popups join the queue together, the popup with the lowest number comes first.</summary>
    [ShortKey("B")]
    public int Priority;

    [ShortKey("C")]
    public float ShowCooldownHours;

    /// <summary>Whether <c>TryOpenPopupImmediately</c> may add the popup to the running queue.</summary>
    [ShortKey("D")]
    public bool ShowOnEventEmerge;

    [ShortKey("E")]
    public bool ShowOnGameLaunch;

    [ShortKey("F")]
    public bool ShowOnMenuEnter;

    [ShortKey("G")]
    public bool ShowOnBattleTab;

    [ShortKey("H")]
    public bool ShowOnMenuPopupClose;

    internal bool ShowsOn(ShowTrigger trigger) =>
        trigger switch
        {
            ShowTrigger.GameLaunch => ShowOnGameLaunch,
            ShowTrigger.MenuEnter => ShowOnMenuEnter,
            ShowTrigger.BattleTab => ShowOnBattleTab,
            _ => ShowOnMenuPopupClose,
        };
}
