namespace Tumbrix.Ui.Shared;

/// <summary>Opens the web address behind a tapped <c>&lt;link=...&gt;</c> of the text on its object.</summary>
[Unused("no screen has one")]
sealed class LinkOpener : Component
{
    protected override void OnCreate() => Object.Box.TakesInput = true;

    protected override void OnClick()
    {
        if (Object.Get<Text>()?.LinkAt(Object.Box.FromScreen(Input.Position)) is { } address)
            App.Open(address);
    }
}
