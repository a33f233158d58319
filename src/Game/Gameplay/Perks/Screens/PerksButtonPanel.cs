namespace Tumbrix.Gameplay.Perks.Screens;

public sealed class PerksButtonPanel;
