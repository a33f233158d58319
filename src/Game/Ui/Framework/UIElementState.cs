/*
 * Names the four states from which a screen derives IsVisible and IsShown.
 */
namespace Tumbrix.Ui.Framework;

public enum UIElementState : byte
{
    Opening,
    Opened,
    Closing,
    Closed,
}
