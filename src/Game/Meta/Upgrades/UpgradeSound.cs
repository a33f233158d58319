namespace Tumbrix.Meta.Upgrades;

/// <summary>The sound of an upgrade. Its pitch rises while upgrades follow each other quickly.</summary>
sealed class UpgradeSound(AudioManager audioManager)
{
    const string Clip = "Upgrade";
    const float ComboSeconds = 0.25f;
    const float ComboAtTopPitch = 10;
    const float TopPitch = 1.3f;

    int upgradeCombo;

    public void Play()
    {
        audioManager.PlaySound("Button");
        upgradeCombo = Time.RealNow - audioManager.GetLastPlayTime(Clip) < ComboSeconds ? upgradeCombo + 1 : 0;
        audioManager.PlaySound(Clip, float.Lerp(1, TopPitch, Math.Min(1, upgradeCombo / ComboAtTopPitch)));
    }
}
