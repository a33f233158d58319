namespace Tumbrix.Engine.Interface;

/// <summary>
/// A field for one line of text. A tap starts the editing; enter, escape, a press elsewhere or disabling the field ends it. Escape also
/// restores the old text.
/// </summary>
public sealed class TextInput : Component
{
    internal const char Escape = '\u001b';

    string before = "";

    public string Value = "";
    public int MaxLength = 64;

    public event Action? Began;

    public event Action<string>? Changed;

    public event Action<string>? Ended;

    /// <summary>The field that typed characters go to.</summary>
    public static TextInput? Focus { get; private set; }

    public bool IsEditing => Focus == this;

    public void BeginEditing()
    {
        if (IsEditing)
            return;
        Focus?.EndEditing();
        Focus = this;
        before = Value;
        Guard.Raise(Began);
    }

    public void EndEditing()
    {
        if (!IsEditing)
            return;
        Focus = null;
        Guard.Raise(Ended, Value);
    }

    internal void Type(char character)
    {
        if (character == Escape)
            Edit(before);
        if (character is Escape or '\r' or '\n')
            EndEditing();
        else if (character == '\b' && Value.Length > 0)
            Edit(Value[..^1]);
        else if (!char.IsControl(character) && !char.IsSurrogate(character) && Value.Length < MaxLength)
            Edit(Value + character);
    }

    protected override void OnCreate() => Object.Box.TakesInput = true;

    protected override void OnDisable() => EndEditing();

    protected override void OnClick() => BeginEditing();

    void Edit(string value)
    {
        Value = value;
        Guard.Raise(Changed, value);
    }
}
