namespace Tumbrix.Engine.Windowing;

/// <summary>Makes a sprite the window's icon. Its sheet is decoded aside, so that the start doesn't wait for it.</summary>
sealed class WindowIcon(Sprite? sprite)
{
    Task<byte[][]>? decoding = sprite?.Sheet is FileSheet sheet ? Task.Run(sheet.Decode) : null;

    public void ShowWhenReady(nint window)
    {
        if (sprite is null || decoding is not { IsCompletedSuccessfully: true })
            return;
        var (width, height) = (sprite.Sheet.Width, sprite.Sheet.Height);
        var corners = Vector4.Round(Vector4.Clamp(sprite.Region, Vector4.Zero, Vector4.One) * new Vector4(width, height, width, height));
        var (left, bottom, right, top) = ((int)corners.X, (int)corners.Y, (int)corners.Z, (int)corners.W);
        Sdl.SetIcon(window, decoding.Result[0].AsSpan((top * width + left) * 4), right - left, bottom - top, width * 4);
        decoding = null;
    }
}
