namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Shows a variant of an object when the cannon appears as one of the characters that are selected here.</summary>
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
