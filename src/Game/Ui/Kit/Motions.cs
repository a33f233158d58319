namespace Tumbrix.Ui.Kit;

/// <summary>
/// The standard animations of the interface. All but <c>Drift</c> run on real time. <c>Arrive</c>, <c>Leave</c>, <c>Bump</c> and
/// <c>Pulse</c> scale the element. Starting one of them ends any other that is still running.
/// </summary>
public static class Motions
{
    public const float ArriveSeconds = 0.25f;
    public const float LeaveSeconds = 0.15f;
    public const float CountSeconds = 0.6f;

    /// <summary>The delay between elements that arrive one after the other.</summary>
    public const float Stagger = 0.06f;

    /// <summary>How long a player needs to react to a change. An earlier tap was meant for what was there before.</summary>
    public const float ReactionSeconds = 0.4f;

    const float SecondsPerTile = 10;

    /// <summary>Moves a tiled pattern a little further. This has to be called in every frame.</summary>
    public static void Drift(this Picture pattern, Vector2 direction) =>
        pattern.Image.TileOffset += direction * Time.SmoothDelta / SecondsPerTile;

    /// <summary>Lets the elements arrive one after the other.</summary>
    public static void ArriveInTurn(this IReadOnlyList<Element> elements, float delay = 0)
    {
        for (int i = 0; i < elements.Count; i++)
            elements[i].Arrive(delay + i * Stagger);
    }

    extension(Element element)
    {
        /// <summary>Shows the element, which grows from nothing with a small overshoot.</summary>
        public Tween Arrive(float delay = 0, float seconds = ArriveSeconds) =>
            element.Hidden(false).Scale(1, seconds).From(0).Ease(Ease.OutBack).Delay(delay);

        /// <summary>Shrinks the element to nothing and hides it.</summary>
        public Tween Leave(Action? then = null) =>
            element
                .Scale(0, LeaveSeconds)
                .Ease(Ease.InQuad)
                .OnComplete(() =>
                {
                    element.Hidden().Rest();
                    then?.Invoke();
                });

        public Tween FadeIn(float delay = 0) => element.Hidden(false).Fade(1, ArriveSeconds).From(0).Delay(delay);

        public Tween FadeOut(Action? then = null) =>
            element
                .Fade(0, LeaveSeconds)
                .OnComplete(() =>
                {
                    element.Hidden().Faded(1);
                    then?.Invoke();
                });

        /// <summary>Enlarges the element for a moment, for example when a reward has reached it.</summary>
        public Tween Bump() => element.Scale(1, ArriveSeconds).From(1.22f);

        /// <summary>Lets the element swell and shrink again and again, to invite a tap. <c>Rest</c> ends this.</summary>
        public Tween Pulse() => element.Scale(1.07f, 0.55f).From(1).Ease(Ease.InOutSine).Loops(Tween.Forever, LoopType.YoYo);

        /// <summary>Shakes the element to refuse a tap.</summary>
        public Tween Deny()
        {
            element.Shaking.Kill(complete: true);
            element.Object.Above<TapSound>()?.PlayRefusal();
            return element.Shaking = element.Transform.PunchPosition(new(22, 0, 0), 0.35f, vibrato: 16).OnRealTime();
        }

        /// <summary>Ends the scaling of the element and gives it back its size.</summary>
        public void Rest()
        {
            element.Scaling.Kill();
            element.Transform.LocalScale = Vector3.One;
        }

        internal Tween Scale(float to, float seconds)
        {
            element.Scaling.Kill();
            return element.Scaling = element.Transform.ScaleTo(to, seconds).OnRealTime();
        }

        Tween Fade(float to, float seconds)
        {
            var group = element.Ensure<CanvasGroup>();
            Tween.KillAll(group);
            return group.FadeTo(to, seconds).OnRealTime();
        }
    }

    /// <summary>Lets the label pulse in size and colour.</summary>
    public static Tween Throb(this Label label, Color glow, float seconds) =>
        Tween
            .Sequence()
            .Append(label.Transform.ScaleTo(1.05f, seconds))
            .Join(Tween.Value(White, glow, seconds, color => label.Tint(color)))
            .Loops(Tween.Forever, LoopType.YoYo)
            .OnRealTime()
            .TiedTo(label.Object);

    /// <summary>
    /// Counts from one amount to another; <paramref name="write"/> turns each amount into text. Setting the text ends the counting.
    /// </summary>
    public static Tween Count(this Label label, SuperNumber from, SuperNumber to, Func<SuperNumber, string> write)
    {
        label.Text = write(from);
        return label.Counting = Tween
            .Value(0, 1, CountSeconds, part => label.Renderer.Value = write(part < 1 ? SuperNumber.Lerp(from, to, part) : to))
            .OnRealTime()
            .TiedTo(label.Object);
    }
}
