/*
 * Checks that the controls of a View report changes made by the player, but stay silent when code
 * sets them through Show. The callbacks of Form write into one list, Heard, which must be empty
 * after the Show calls and must hold the player's actions in order after the script.
 */
namespace Tumbrix.Game.Tests.Kit;

public sealed class ControlTests : EngineTest
{
    [Fact]
    public void Controls_tell_what_the_player_does_and_not_what_they_are_shown()
    {
        new SceneObject("Camera").Add<Camera>();
        var form = Views.Make<Form>(new SceneObject("Canvas").Add<Canvas>().Transform);
        form.Music.Show(true);
        form.Volume.Show(0.1f);
        form.Pages.Show(1);
        Assert.Empty(form.Heard);

        var script = new Script(new Driver());
        foreach (string line in new[] { "tap Music", "tap Volume", "tap Second", "tap Nickname", "type <b>Ann", "expect <b>Ann" })
            script.Run(line);

        // The toggle was shown on, so a tap turns it off, and a tap on the slider moves it from
        // 0.1 to its middle. The second tab reports index 1 although it was already shown, and the
        // typed markup arrives unchanged.
        Assert.Equal<object>([false, 0.5, 1, "<b>Ann"], form.Heard);
    }

    sealed class Form : View
    {
        public readonly List<object> Heard = [];
        public Toggle Music = null!;
        public Slider Volume = null!;
        public Tabs Pages = null!;

        protected override Element Sketch() =>
            Column(
                    Music = Toggle().OnChange(isOn => Heard.Add(isOn)),
                    Volume = Slider().OnChange(value => Heard.Add(Math.Round(value, 2))),
                    Pages = Tabs("First", "Second").OnSelect(index => Heard.Add(index)),
                    TextField().Named("Nickname").OnEnd(Heard.Add)
                )
                .Wide(800);
    }
}
