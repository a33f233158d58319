using Tumbrix.Ui.Kit.Factories;

namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>
/// A button whose face shrinks under the finger and turns grey when it can't be used. The area that takes taps keeps its size.
/// </summary>
public sealed class Button : Element
{
    Clickable clickable = null!;
    Picture? icon;
    Label? caption;
    Price? price;
    Purpose? purpose;
    bool isPriceBeside;

    /// <summary>Listeners are called in the order in which they were added.</summary>
    public event Action Tapped
    {
        add => clickable.Clicked += value;
        remove => clickable.Clicked -= value;
    }

    /// <summary>Raised with true when the button is pressed, and with false when the press ends.</summary>
    public event Action<bool> HeldChanged
    {
        add => clickable.HeldChanged += value;
        remove => clickable.HeldChanged -= value;
    }

    public Element Face { get; private set; } = null!;

    public Label Caption => caption ?? throw NoPush();

    /// <summary>The icon, which is hidden on a button that was made without one.</summary>
    public Picture Icon => icon ?? throw NoPush();

    /// <summary>The price, which is hidden until <see cref="Priced(string, string, bool)"/> is called.</summary>
    public Price Price => price ?? throw NoPush();

    /// <summary>Gives the button its colour. A button from <c>Tappable</c> keeps its own look.</summary>
    public Purpose Purpose
    {
        set
        {
            if (purpose is null)
                return;
            purpose = value;
            Paint();
        }
    }

    /// <summary>Makes the button grey without stopping taps, so that a tap can explain why the button can't be used.</summary>
    public bool IsOff
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    public bool IsInteractable
    {
        get => clickable.IsInteractable;
        set
        {
            if (clickable.IsInteractable == value)
                return;
            clickable.IsInteractable = value;
            Paint();
        }
    }

    internal override Element Holder => Face.Holder;

    public void Tap() => clickable.Click();

    public void RemoveAllListeners() => clickable.RemoveAllListeners();

    /// <summary>Sets the sound of a tap. Null for no sound.</summary>
    public Button Sounding(string? clip) => this.Also(it => it.Ensure<TapSound>().Clip = clip);

    /// <summary>Lets the escape key tap the button too.</summary>
    public Button OnEscape() => this.Also(it => it.clickable.AnswersEscape = true);

    /// <summary>
    /// Shows a price below the caption, or beside the caption after a call of <see cref="PriceBeside"/>. Without an icon, only the text is
    /// shown.
    /// </summary>
    public Button Priced(string? icon, string amount, bool isAffordable = true)
    {
        if (!isPriceBeside && !Price.IsShown)
            Caption.InPoints(34);
        Price.Hidden(false).Show(icon, amount, isAffordable);
        IsOff = !isAffordable;
        return this;
    }

    public Button Priced(string? icon, SuperNumber amount, bool isAffordable) => Priced(icon, amount.ToLine(), isAffordable);

    /// <summary>For wide buttons: puts the price beside the caption, and makes both large.</summary>
    public Button PriceBeside()
    {
        isPriceBeside = true;
        var words = Caption.Object.Parent!.Get<LineGroup>()!;
        words.Axis = Axis.X;
        words.Gap = Sizes.Gap;
        Caption.InPoints(56);
        Price.Amount.InPoints(64);
        Price.Currency.Sized(Sizes.ButtonIcon, Sizes.ButtonIcon);
        return this;
    }

    internal Button Wearing(Element face)
    {
        Object.Add<StackGroup>().StretchesChildren = true;
        Face = face;
        face.Transform.SetParent(Transform);
        clickable = TapSound.On<Clickable>(this);
        clickable.HeldChanged += isHeld => face.Scale(isHeld ? 0.92f : 1, isHeld ? 0.06f : Motions.ArriveSeconds).Ease(Ease.OutBack);
        return this;
    }

    internal Button Pushable(Purpose purpose, string key, string? sprite)
    {
        icon = Pictures.Icon(sprite ?? "", Sizes.ButtonIcon).Hidden(sprite is null);
        caption = Strong(key);
        price = Insert<Price>().Hidden();
        var words = Column(caption, price).Gaps(-6).Hidden(key == "" && sprite is not null);
        Wearing(Surface("").Lined(Axis.X).Gaps(12).Pad(30, 10, 30, 22).With(icon, words)).AtLeast(240, 124);
        this.purpose = purpose;
        Paint();
        return this;
    }

    internal Button Enlarged()
    {
        Caption.InPoints(68);
        Icon.Sized(Sizes.BigButtonIcon, Sizes.BigButtonIcon);
        return this.AtLeast(480, 160).Pad(48, 10, 48, 24);
    }

    void Paint()
    {
        bool isGrey = IsOff || !IsInteractable;
        if (purpose is null)
        {
            Face.Greyed(isGrey);
            return;
        }
        var colour = purpose switch
        {
            _ when isGrey => "grey",
            Onward => "green",
            Neutral => "blue",
            Video => "yellow",
            _ => "red",
        };
        ((Picture)Face).Sprite = $"ui/button-{colour}";
        Icon.Greyed(!IsInteractable);
    }

    InvalidOperationException NoPush() => new($"{Object} wears a face of its own: bind the parts of that.");
}
