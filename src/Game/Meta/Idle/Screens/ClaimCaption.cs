namespace Tumbrix.Meta.Idle.Screens;

static class ClaimCaption
{
    /// <summary>Until the reward can be claimed, the button shows the remaining time.</summary>
    public static void ShowClaimIn(this Button button, int seconds)
    {
        if (seconds > 0)
            button.Caption.Text = TimeSpan.FromSeconds(seconds).ToPrettyTimeFormat();
        else
            button.Caption.Say("CLAIM");
    }
}
