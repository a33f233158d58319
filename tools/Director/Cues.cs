using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Director;

/// <summary>Script commands that belong to no single feature, such as those for restarts, configurations, the wallet and effects.</summary>
sealed class Cues(Stage stage) : ICues
{
    public void Restart(float secondsLater = 0) => stage.Restart(secondsLater);

    /// <summary>Starts the game again as a player who has reached this level.</summary>
    public void SkipToLevel(int level)
    {
        HeadStart.Give(ProjectContext.Container.Get<PlayerDataManager>(), level);
        Restart();
    }

    /// <summary>Turns a configuration's flag on or off from the next start, as in <c>switch SnakeConfig IsEnabled off</c>.</summary>
    public void Switch(string config, string flag, string state = "on")
    {
        var type = typeof(RemoteConfigs)
            .Assembly.GetTypes()
            .FirstOrDefault(type => type.Name == config && type.IsSubclassOf(typeof(RemoteConfigs)));
        var field = type?.GetField(flag) ?? throw new DriverException($"There is no flag {config}.{flag}.");
        var fetch = typeof(RemoteConfigs).GetMethod(nameof(RemoteConfigs.GetItemOrDefault))!.MakeGenericMethod(type);
        stage.Configuring += () => field.SetValue(fetch.Invoke(null, [null]), state != "off");
    }

    public void Language(string code) => Localization.SetLanguage(code);

    /// <summary>Adds to the wallet: <c>give Coin 500</c>.</summary>
    public void Give(string currency, int amount) =>
        ProjectContext.Container.Get<InventoryManager>().Add(Enum.Parse<InventoryType>(currency), amount, ItemPlacement.cheats);

    /// <summary>Chooses how <c>autoplay</c> plays: sure (the default), middling, slow, or reckless, which loses on purpose.</summary>
    public void Pilot(string skill) => stage.Hire(Skill.Named(skill) ?? throw new DriverException($"There is no pilot \"{skill}\"."));

    public void LoseFocus() => App.SetFocused(false);

    public void GainFocus() => App.SetFocused(true);

    /// <summary>Lets a currency fly from the middle of the screen to its counter, without giving any.</summary>
    public void Fly(string currency, int count = 10) =>
        ProjectContext
            .Container.Get<BurstEffectManager>()
            .SendResourcesByTypeToInventory(Enum.Parse<InventoryType>(currency), Camera.Main!.ToWorld(Screen.Size / 2), count);

    /// <summary>Plays on until there is an effect with this id.</summary>
    public void PlayUntilEffect(string id)
    {
        for (double end = Time.RealNow + 60; !Scene.All<FxObject>().Any(effect => effect.Object.Name == id); stage.Driver.Autoplay(0.05f))
        {
            if (Time.RealNow > end)
                throw new DriverException($"The effect {id} did not come up within a minute.");
        }
    }

    /// <summary>Takes pictures of the effects whose ids contain the word. The game can't be played on after that.</summary>
    public void Effects(string word = "") => new EffectSheets(stage.Driver).Show(word);

    /// <summary>Replaces the game by the scene that uses every kind of drawing.</summary>
    public void TestScene() => stage.ShowTestPicture();
}
