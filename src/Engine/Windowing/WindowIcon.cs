namespace Tumbrix.Engine.Windowing;

/// <summary>Shows a sprite as the window's icon. The sprite is decoded on another thread, so that the start doesn't wait.</summary>
sealed class WindowIcon(Sprite? sprite)
{
    Task<byte[][]>? decoding = sprite?.Sheet is FileSheet sheet ? Task.Run(sheet.Decode) : null;

    public void ShowWhenReady(nint window)
    {
        if (sprite is null || decoding is not { IsCompletedSuccessfully: true })
            return;
        Sdl.SetIcon(window, decoding.Result[0], sprite.Sheet.Width, sprite.Sheet.Height, sprite.Sheet.Width * 4);
        decoding = null;
    }
}
