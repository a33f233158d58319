using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>What follows when <see cref="PerksLostPopup"/> has closed.</summary>
public sealed class PerksLostPopupProperties(Action onClose) : GameScreenProperties
{
    internal Action OnClose => onClose;
}
