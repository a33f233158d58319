using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>A speech bubble that points at a button of the menu. It is destroyed when it is hidden, and when a level starts.</summary>
public sealed class HintMessage : LiveView
{
    const float HideAnimDelay = 0.5f;
    const float Patience = 0.1f;
    const float TailFromEdge = 80;
    const float ScreenEdge = 16;
    const float WidthBeside = 480;

    Button button = null!;
    Bubble bubble = null!;
    Label hintText = null!;

    Action? hideCallback;
    Action? clickCallback;
    Func<bool>? hideOnClickCondition;
    bool hideOnClick;
    double lastUnseenAt;

    protected override Element Sketch() =>
        button = Tappable(bubble = Bubble(hintText = Text().InPoints(34)).Pad(26, 12))
            .OnTap(OnButtonClicked)
            .Also(it => it.Object.Add<Adornment>());

    /// <summary>Makes a hint that points at the top of an element.</summary>
    public static HintMessage Over(Element element) => Views.Make<HintMessage>(element.Transform).Free();

    public void ShowWithAutohide(string text, bool flip, float showDelay, float hideDelay, Action? onHidden)
    {
        button.Solid(false);
        Show(text, flip, showDelay, hideDelay, onHidden);
    }

    /// <summary>
    /// Shows a hint until the player has seen it and taps outside it. After a tap on the hint itself, the code that showed the hint has to
    /// hide it.
    /// </summary>
    public void ShowClickable(string text, bool flip, float showDelay, Action? onClick, Action? onHidden)
    {
        Show(text, flip, showDelay, hideDelay: null, onHidden);
        clickCallback = onClick;
        hideOnClick = true;
    }

    public void SetHideOnClickCondition(Func<bool> condition) => hideOnClickCondition = condition;

    /// <summary>Lets the bubble extend to the left or to the right of its tail, and keeps it within the screen.</summary>
    internal void FlipSide(bool right)
    {
        Box.Pivot = right ? Anchor.BottomLeft : Anchor.BottomRight;
        Box.HangAt(Anchor.Top, new(right ? -TailFromEdge : TailFromEdge, -4));
        Box.Rebuild();
        var place = Box.ScreenRect;
        float shift = MathF.Max(0, ScreenEdge - place.Left) - MathF.Max(0, place.Right - Screen.Width + ScreenEdge);
        Box.Position += new Vector2(shift, 0);
        bubble.Tail.Box.HangAt(Box.Pivot, new((right ? TailFromEdge : -TailFromEdge) - shift, -8));
    }

    /// <summary>Moves the hint from above its element to one side of it, for a button at the edge of the screen.</summary>
    public void StandBeside(bool onTheLeft)
    {
        Box.Pivot = onTheLeft ? Anchor.Right : Anchor.Left;
        Box.HangAt(onTheLeft ? Anchor.Left : Anchor.Right, new(onTheLeft ? -Sizes.Gap : Sizes.Gap, 0));
        bubble.Pad(36, 28);
        hintText.InPoints(40).Wide(WidthBeside);
        bubble.Pointing(Box.Pivot);
    }

    public void Hide()
    {
        var callback = hideCallback;
        hideCallback = null;
        Object.Destroy();
        callback?.Invoke();
    }

    public override void Sample() => hintText.Say("MAP_EVENT_LIVE");

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);

    protected override void OnUpdate()
    {
        // A click right after the hint has appeared is meant for something else. It may be the second click of a double click.
        if (!button.IsShown || hideOnClickCondition?.Invoke() == false)
            lastUnseenAt = Time.RealNow;
        bool hasBeenSeen = Time.RealNow - lastUnseenAt > Motions.ReactionSeconds;
        if (hideOnClick && hasBeenSeen && Input.WentDown && !button.Box.Covers(Input.Position))
            Hide();
    }

    void Show(string text, bool flip, float showDelay, float? hideDelay, Action? onHidden)
    {
        hintText.Text = text;
        hideCallback = onHidden;
        // This must happen before the button is hidden, because a hidden button has no size.
        FlipSide(flip);
        button.IsShown = false;
        Tween.KillAll(Object);
        After(showDelay, () => Come(hideDelay));
    }

    /// <summary>Lets the hint appear as soon as no victory is being celebrated.</summary>
    void Come(float? hideDelay)
    {
        if (FreeRoom.IsCelebrating)
        {
            After(Patience, () => Come(hideDelay));
            return;
        }
        button.Arrive();
        if (hideDelay is not { } seconds)
            return;
        After(seconds, () => button.Leave());
        After(seconds + HideAnimDelay, Hide);
    }

    void After(float seconds, Action step) => Tween.After(seconds, step).TiedTo(Object);

    void OnButtonClicked()
    {
        var callback = clickCallback;
        clickCallback = null;
        hideOnClick = false;
        callback?.Invoke();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next is not (GameState.Waiting or GameState.LevelComplete))
            Hide();
    }
}
