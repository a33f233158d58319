using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Director;

/// <summary>Script commands for perks and boosters.</summary>
sealed class PerkCues(Stage stage) : ICues
{
    static PerksManager Perks => ProjectContext.Container.Get<PerksManager>();

    /// <summary>Sets how offers are answered: <c>Declines</c> (the default), <c>Takes</c>, or <c>Waits</c> for the script's taps.</summary>
    public void Chooser(string habit) => stage.Chooser.Habit = Enum.Parse<Habit>(habit);

    /// <summary>Gives the player a perk: <c>perk FlameMissile Uncommon</c>.</summary>
    public void Perk(string type, string rarity)
    {
        if (!Perks.TryAddPerks([new() { Type = Enum.Parse<PerkType>(type), Rarity = Enum.Parse<PerkRarity>(rarity) }]))
            throw new DriverException($"A {rarity} {type} was refused.");
    }

    public void DropPerks() => Perks.RemoveAllPerks(removeFromControllers: true, forceRemoveAll: true);

    public void ExpectPerks(int count)
    {
        if (Perks.GetActivePerks().Length != count)
            throw new DriverException($"Not {count} perks are held, but: {string.Join(", ", Perks.GetActivePerks().AsEnumerable())}.");
    }

    /// <summary>Plays on until a component of the given class is active: <c>playUntilThere FlameController</c>.</summary>
    public void PlayUntilThere(string component)
    {
        // Autoplay checks the condition once more at the end, when the component may already be gone.
        bool wasThere = false;
        stage.Driver.Autoplay(
            () => wasThere |= Scene.All<Component>().Any(each => each.GetType().Name == component),
            seconds: 60,
            $"A {component}"
        );
    }

    /// <summary>Raises the chance of an extra card to 100 %. An offer that has a rare card still gets no extra one.</summary>
    public void LuckyOffer() => ProjectContext.Container.Get<PlayerDataManager>().Get<PerksData>().ExtraPerkChancesPercent = 100;

    /// <summary>Starts the next level and bursts its balls as they come, for scripts about what follows a win.</summary>
    public void WinLevel()
    {
        stage.Driver.Until("StartButton", seconds: 20);
        stage.Driver.Tap("StartButton");
        ClearLevel();
    }

    /// <summary>Bursts the balls as they come, in a level that has been started.</summary>
    public void ClearLevel()
    {
        var (states, spawner) = (ProjectContext.Container.Get<GameStateManager>(), ProjectContext.Container.Get<BallSpawnManager>());
        stage.Driver.Until(Career.HasLevelBegun);
        stage.Driver.Autoplay(() =>
        {
            spawner.Balls.FirstOrDefault()?.HitController.DamageBall(DamageSource.Projectile, default, int.MaxValue);
            return states.ActiveState != GameState.Playing;
        });
        // Closing a chest's popup also opens the chest, so the player gets what is in it.
        var ui = ProjectContext.Container.Get<IUiManager>();
        stage.Driver.Wait(0.1f);
        if (ProjectContext.Container.Get<LevelManager>().LevelParametersConfig.ChestType == ChestType.BossChest)
            stage.Driver.Until(() => ui.IsVisible<OpenChestPopupNoHud>(), seconds: 10, "The boss's chest");
        ui.Close<OpenChestPopupNoHud>();
    }

    /// <summary>Replaces the balls with three that hang still and take many hits, for pictures of perks and boosters at work.</summary>
    public void Targets()
    {
        var spawner = ProjectContext.Container.Get<BallSpawnManager>();
        spawner.StopSpawning();
        spawner.ClearBalls();
        foreach (var (size, place) in new Vector3[] { new(-2.8f, 6, 0), new(2.9f, 6.5f, 0), new(0, 8.6f, 0) }.Index())
            spawner
                .SpawnBallAtPosition(BallType.Normal, size, 9000, place, PowerUpType.None, useForScore: true, parent: null)
                ?.HitController.SetCaughtState(true);
    }
}
