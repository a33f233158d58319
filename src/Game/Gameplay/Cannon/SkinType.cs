namespace Tumbrix.Gameplay.Cannon;

/// <summary>The kinds of skins. The numbers are saved.</summary>
public enum SkinType
{
    None = 0,
    CannonSkin = 10,
    ThemeSkin = 20,
}
