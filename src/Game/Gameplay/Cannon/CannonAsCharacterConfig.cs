namespace Tumbrix.Gameplay.Cannon;

/// <summary>Settings for the character that takes the place of the cannon while the default weapon is in use.</summary>
public sealed class CannonAsCharacterConfig : RemoteConfigs
{
    public bool IsEnabled;
    public bool CharacterVodiz;
    public bool CharacterDuvaz;
    public float SatelliteBulletScale = -0.5f;
    public float SatelliteDamageRatio = 0.2f;

    /// <summary>Whether the level's outro is shown in place of the victory screen or the game-over screen.</summary>
    public bool IsLevelOutroEnabled;

    public bool IsEnableWithVodiz => IsEnabled && CharacterVodiz;
    public bool IsEnabledWithDuvaz => IsEnabled && CharacterDuvaz;

    public override string MinVersion => "4.0.0.0";
}
