namespace Tumbrix.Meta.Idle.Screens;

static class ClaimCaption
{
    /// <summary>A button that can't claim yet says when it can.</summary>
    public static void ShowClaimIn(this Button button, int seconds)
    {
        if (seconds > 0)
            button.Caption.Text = TimeSpan.FromSeconds(seconds).ToPrettyTimeFormat();
        else
            button.Caption.Say("CLAIM");
    }
}
