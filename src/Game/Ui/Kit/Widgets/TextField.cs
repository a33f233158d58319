/*
 * Draws a text input out of plain labels and a thin picture as the caret. The TextInput holds the
 * value and the editing state, and OnLateUpdate copies both to the drawing in each frame, so
 * setting Value needs no redraw.
 */
namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A field for typing one line of text.</summary>
public sealed class TextField : Widget
{
    Label typed = null!;
    Picture caret = null!;

    internal Label Hint { get; private set; } = null!;

    /// <summary>Gives access to the length limit and the editing events.</summary>
    public TextInput Editor { get; private set; } = null!;

    public string Value
    {
        get => Editor.Value;
        set => Editor.Value = value;
    }

    protected override Element Sketch()
    {
        Editor = Object.Add<TextInput>();
        return Surface("ui/field", isLight: true)
            .Pad(32, 0, 32, 6)
            .High(Sizes.Target)
            .With(Hint = Note(), Row(typed = Strong().Verbatim(), caret = Surface("").Tint(Navy).Sized(5, 52)).Gaps(4));
    }

    public TextField OnBegin(Action began) => this.Also(it => it.Editor.Began += began);

    public TextField OnEnd(Action<string> ended) => this.Also(it => it.Editor.Ended += ended);

    protected override void OnLateUpdate()
    {
        typed.Text = Value;
        Hint.IsShown = Value == "" && !Editor.IsEditing;
        // The caret blinks once a second: at 12.3 it is drawn, at 12.7 it isn't.
        caret.Image.Alpha = Editor.IsEditing && Time.RealNow % 1 < 0.6 ? 1 : 0;
    }
}
