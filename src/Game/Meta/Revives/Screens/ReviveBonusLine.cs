namespace Tumbrix.Meta.Revives.Screens;

/// <summary>One bonus of a revive, with its name or what it does.</summary>
sealed class ReviveBonusLine : View
{
    Picture image = null!;
    Label text = null!;

    protected override Element Sketch() => Row(image = Icon("powerup/ghost", 80), text = Text());

    public void Show(string sprite, string description)
    {
        image.Sprite = sprite;
        text.Text = description;
    }

    public override void Sample() => Show("powerup/freeze", Localization.GetTranslation("FREEZE"));
}
