namespace Tumbrix.Gameplay.Cannon;

/// <summary>What a selected skin dresses. The numbers are saved.</summary>
public enum SkinType
{
    None = 0,
    CannonSkin = 10,
    ThemeSkin = 20,
}
