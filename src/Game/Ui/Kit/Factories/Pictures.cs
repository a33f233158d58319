namespace Tumbrix.Ui.Kit.Factories;

/// <summary>Elements that show something. By themselves they take no taps.</summary>
public static class Pictures
{
    /// <summary>A sprite in its own proportions, inside a square.</summary>
    public static Picture Icon(string sprite, float size = 96)
    {
        var icon = Workbench.New<Picture>("Icon").Sized(size, size);
        icon.Sprite = sprite;
        icon.Image.KeepsAspect = true;
        return icon;
    }

    /// <summary>An icon in the frame of its rarity, such as common or epic.</summary>
    public static RarityFrame Framed(string rarity, string icon, float size = 170) =>
        Insert<RarityFrame>().Sized(size, size).Show(rarity, icon);

    /// <summary>A closed chest of a kind such as wood, silver or gold.</summary>
    public static ChestPicture Chest(string kind, float size = 280) => Insert<ChestPicture>().Sized(size, size).Also(it => it.Kind = kind);

    /// <summary>Slowly turning rays of light, which take no room. Put them first in a stack, behind a prize.</summary>
    public static Picture Rays(float size = 520) => Icon("ui/rays-gold", size).Free().Turning();

    /// <summary>
    /// Slowly turning rays in one colour. Use them on light panels, where the white tips of the golden rays can't be seen.
    /// </summary>
    public static Picture Rays(float size, Color colour) => Icon("ui/rays", size).Free().Tint(colour).Turning();

    /// <summary>Faint purple rays behind a popup's content.</summary>
    public static Picture StageLight() => Rays(2300, Purple.WithAlpha(0.3f)).Straddle(Anchor.Center);

    /// <summary>Stars that <c>Throw</c> scatters from the middle of the parent. They take no room.</summary>
    public static Sparks Sparks() => Insert<Sparks>().Straddle(Anchor.Center);

    public static Picture Spinner(float size = 140) => Icon("ui/spinner", size).Also(it => it.Object.Add<SpinnerAnimation>());

    /// <summary>A currency's icon on a pill with the amount.</summary>
    public static Counter Counter(string icon, string amount = "0") =>
        Insert<Counter>()
            .Also(it =>
            {
                it.Icon.Sprite = icon;
                it.Amount.Text = amount;
            });

    /// <summary>A stopwatch and the time that is left, on a pill.</summary>
    public static Countdown Countdown(TimerFormat format = TimerFormat.TwoFromDayToSecond) =>
        Insert<Countdown>().Also(it => it.Timer.TimeFormat = format);

    /// <summary>A progress bar as wide as there is room.</summary>
    public static Bar Bar(string colour = "yellow") => Insert<Bar>().FullWidth().High(48).Also(it => it.Colour = colour);

    /// <summary>A badge on the upper right corner of its parent.</summary>
    public static Badge Badge() => Insert<Badge>().Straddle(Anchor.TopRight, 12, 12);

    /// <summary>A tick that marks its parent as chosen. It lies on the right edge, above an item's stars.</summary>
    public static Picture Tick() => Marking(Sticker("green", Icon("ui/check", 44)).Pad(10, 10));

    /// <summary>A padlock in the place of the tick, for something that the player doesn't have yet.</summary>
    public static Picture Lock() => Marking(Icon("ui/lock", 64));

    /// <summary>An "i" that shows that a tap explains more.</summary>
    public static Element InfoMark(float size = 68) =>
        Stack(Icon("ui/round-blue", size), Icon("ui/info", size * 0.6f).Straddle(Anchor.Center, y: 3));

    /// <summary>Lets the picture beat like a heart for as long as it is shown.</summary>
    public static Picture Beating(this Picture picture) => picture.Also(it => it.Object.Add<Heartbeat>());

    static Picture Marking(Picture mark) => mark.Straddle(Anchor.BottomRight, 26, 66);

    static Picture Turning(this Picture picture) =>
        picture.Also(it =>
            it.Object.Add<RotatorComponent>(rotator =>
            {
                rotator.AngularSpeed = -14;
                rotator.RandomStartRotation = true;
            })
        );
}
