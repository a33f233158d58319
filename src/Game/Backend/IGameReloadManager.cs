namespace Tumbrix.Backend;

/// <summary>Reloads the running game when the player's data is replaced.</summary>
public interface IGameReloadManager
{
    /// <summary>Sets whether a reload is safe now. If it is safe, a waiting reload starts.</summary>
    void SetSafeToReload(bool safe);

    /// <summary>Reloads the game, at once or as soon as that is safe.</summary>
    void TrySafeReload();

    /// <summary>
    /// Deletes the player's progress on this device, behind the splash. Calls back when the first try to load the account's cloud data has
    /// ended, even if it failed. The caller must then reload the game, which also removes the splash.
    /// </summary>
    /// <param name="keepsAwaitedPacks">Whether packs that wait for the payment's approval stay, so that their goods still arrive.</param>
    void ClearUserData(Action? finishCallback, bool keepsAwaitedPacks = false);
}
