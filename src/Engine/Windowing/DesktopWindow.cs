using System.Diagnostics;
using System.Globalization;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Tumbrix.Engine.Windowing;

/// <summary>The window: it runs the frames that are due, draws the last of them and shows it letterboxed.</summary>
sealed class DesktopWindow : Xna.Game
{
    const string SizeKey = "WindowSize";

    /// <summary>
    /// How many times the plain backdrop is drawn before the first frame. The first backdrop may cover only a part of the window, because
    /// the graphics driver doesn't know the window's size yet.
    /// </summary>
    const int Backdrops = 2;

    /// <summary>How many of the first frames are never skipped, so that the splash screen appears before the game loads.</summary>
    const int OpeningFrames = 3;

    static readonly Vector2 usualDisplay = new(1280, 720);

    readonly FramePacer pacer = new();
    readonly Action drawScene;
    readonly Gpu gpu;
    readonly WindowIcon icon;
    readonly Color backdrop;
    int backdropsShown;
    bool showsHand;
    bool isEscapeHeld;
    long lastTick;
    long lastSecond;
    long countingSince;
    int drawings;
    volatile bool isAskedToClose;
    volatile bool isAskedToComeForward;

    /// <summary>Creates the window, which appears when <c>Run</c> is called.</summary>
    public DesktopWindow(string title, string icon, Color backdrop)
    {
        this.backdrop = backdrop;
        var size = Letterbox.OpeningSize(RememberedSize(), Sdl.UsableArea?.Size ?? usualDisplay);
        Xna.IGraphicsDeviceManager devices = new Xna.GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = (int)size.X,
            PreferredBackBufferHeight = (int)size.Y,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
        IsMouseVisible = true;
        Window.Title = title;
        Window.AllowUserResizing = true;
        Window.TextInput += (_, typed) => Type(typed.Character);
        Window.KeyUp += (_, released) => isEscapeHeld &= released.Key != Xna.Input.Keys.Escape;
        Window.ClientSizeChanged += (_, _) =>
            Preferences.Set(SizeKey, FormattableString.Invariant($"{Letterbox.Window.X}x{Letterbox.Window.Y}"));
        devices.CreateDevice();
        Sdl.SetSmallestSize(Window.Handle, Vector2.Min(Letterbox.Smallest, size));
        Centre();
        gpu = new Gpu(GraphicsDevice);
        drawScene = DrawScene;
        this.icon = new WindowIcon(Sprite.Find(icon));
        WindowEvents.Listen();
    }

    Letterbox Letterbox =>
        new(new Vector2(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight));

    /// <summary>May be called from any thread.</summary>
    public void AskToClose() => isAskedToClose = true;

    /// <inheritdoc cref="AskToClose"/>
    public void AskToComeForward() => isAskedToComeForward = true;

    protected override void BeginRun() => lastTick = countingSince = Stopwatch.GetTimestamp();

    protected override void Update(Xna.GameTime gameTime)
    {
        WindowEvents.Deliver(Letterbox);
        if (isAskedToClose || App.HasQuit)
        {
            Exit();
            return;
        }

        if (isAskedToComeForward)
            Sdl.BringForward(Window.Handle, isMinimised: App.IsPaused);
        isAskedToComeForward = false;
        if (Stopwatch.GetElapsedTime(lastSecond).TotalSeconds >= 1)
        {
            lastSecond = Stopwatch.GetTimestamp();
            App.PassSecond();
        }

        // The backdrop is drawn first. Otherwise the window would stay black until the first frame is ready.
        if (backdropsShown < Backdrops)
            return;

        long now = Stopwatch.GetTimestamp();
        int due = App.IsPaused ? 0 : pacer.Advance(Stopwatch.GetElapsedTime(lastTick, now).TotalSeconds);
        if (Time.Frame < OpeningFrames)
            due = Math.Min(due, 1);
        lastTick = now;
        for (int frame = 1; frame <= due && !App.HasQuit; frame++)
            FrameOrder.Run(Time.FrameSeconds, frame == due ? drawScene : null);
        if (due > 0)
            return;
        SuppressDraw();
        Thread.Sleep(App.IsPaused ? 50 : 1);
        if (App.IsPaused)
        {
            countingSince = now;
            drawings = 0;
        }
    }

    protected override void Draw(Xna.GameTime gameTime)
    {
        if (backdropsShown < Backdrops)
        {
            // Some systems tell the width of the window's frame only once the window is shown.
            if (backdropsShown == 0)
                Centre();
            gpu.Clear(backdrop);
            backdropsShown++;
            return;
        }

        gpu.Present(Letterbox.Picture);
        ShapePointer();
        icon.ShowWhenReady(Window.Handle);
        drawings++;
        if (Stopwatch.GetElapsedTime(countingSince).TotalSeconds is >= 1 and var seconds)
        {
            Time.DrawnPerSecond = (float)(drawings / seconds);
            countingSince = Stopwatch.GetTimestamp();
            drawings = 0;
        }
    }

    protected override void Dispose(bool disposing)
    {
        gpu?.Dispose();
        base.Dispose(disposing);
    }

    static Vector2? RememberedSize() =>
        Preferences.Get(SizeKey).Split('x') is [var width, var height]
        && int.TryParse(width, CultureInfo.InvariantCulture, out int x)
        && int.TryParse(height, CultureInfo.InvariantCulture, out int y)
            ? new Vector2(x, y)
            : null;

    /// <summary>Centres the window, so that a large window doesn't reach below the display.</summary>
    void Centre()
    {
        if (Sdl.UsableArea is { } area)
            Sdl.Place(Window.Handle, Letterbox.OpeningPlace(area, Sdl.FrameOf(Window.Handle)));
    }

    /// <summary>A held key repeats, but escape must not: it would pause and resume in turn, or close one popup after another.</summary>
    void Type(char character)
    {
        bool isEscape = character == TextInput.Escape;
        if (isEscape && isEscapeHeld)
            return;
        isEscapeHeld |= isEscape;
        InputQueue.Type(character);
    }

    void ShapePointer()
    {
        // The pointer keeps its shape while the mouse button is held.
        if (Input.IsHeld || Input.IsOverClickable == showsHand)
            return;
        showsHand = !showsHand;
        Xna.Input.Mouse.SetCursor(showsHand ? Xna.Input.MouseCursor.Hand : Xna.Input.MouseCursor.Arrow);
    }

    /// <summary>With a real graphics card, a small window's picture is drawn at twice its size, which smooths every edge.</summary>
    void DrawScene()
    {
        var size = Letterbox.Picture.Size;
        size *= gpu.IsSoftware || size.Y >= Screen.Height ? 1 : 2;
        gpu.DrawScene((int)size.X, (int)size.Y, Decoding.MayWait);
    }
}
