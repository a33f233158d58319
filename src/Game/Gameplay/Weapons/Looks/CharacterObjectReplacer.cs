namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Shows another object in place of the default one when the cannon appears as a certain character.</summary>
sealed class CharacterObjectReplacer : Component
{
    [Given]
    public SceneObject DefaultObj = null!;

    [Given]
    public SceneObject CharacterObj = null!;
    public bool Vodiz = true;
    public bool Duvaz;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    protected override void OnStart()
    {
        var config = remoteConfigsManager.CannonAsCharacterConfig;
        if (!(Vodiz && config.IsEnableWithVodiz || Duvaz && config.IsEnabledWithDuvaz))
            return;
        DefaultObj.IsActive = false;
        CharacterObj.IsActive = true;
    }
}
