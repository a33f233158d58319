using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Knows which ultimate is in use, and lets its controller run in the levels that allow it.</summary>
public sealed class UltimateManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    readonly Dictionary<int, IUltimateController> allControllers = [];
    UltimateItem? activeItem;

    /// <summary>Whether the current level allows ultimates.</summary>
    public bool IsEnabled => levelManager.Model?.Parameters.UseUltimates == true;

    /// <summary>The controller of the equipped ultimate, or of one that was picked up for this level.</summary>
    public IUltimateController? Controller { get; private set; }

    public void Init()
    {
        ValidateItems();
        fxManager.CreateBFGFx();
        Refresh();
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<CannonRefresh>().AddListener(Refresh);
        signalHub.Get<EquippedItem>().AddListener(OnItemChanged);
        signalHub.Get<UnequippedItem>().AddListener(OnItemChanged);
        signalHub.Get<UpgradedItem>().AddListener(OnItemChanged);
    }

    /// <summary>Takes off an ultimate that is no longer configured, and equips another if the player has one.</summary>
    internal void ValidateItems()
    {
        if (itemsManager.GetEquippedItem<UltimateItem>() is not { Config: null } unknown)
            return;
        itemsManager.UnEquipItem(unknown);
        if (Array.Find(itemsManager.GetAllItems<UltimateItem>(), item => item.Config is not null) is { } known)
            itemsManager.EquipItem(known);
    }

    internal void Refresh() => Refresh(itemsManager.GetEquippedItem<UltimateItem>());

    public void Refresh(UltimateItem? item)
    {
        var previous = Controller;
        var next = item?.Config is { } config ? ControllerOf(config.Id) : null;
        if (previous is { IsEnabled: true } && previous != next)
            previous.Disable(immediate: true);
        activeItem = item;
        Controller = next;
        next?.Init(item!.Config!, GetCurrentUltimateTier);
        // An ultimate that takes over in the middle of a level would otherwise not charge in that level.
        if (
            next is { IsEnabled: false }
            && IsEnabled
            && gameStateManager.ActiveState is GameState.Playing or GameState.Paused or GameState.SecondChance
        )
            next.Enable();
        if (next != previous)
            signalHub.Get<UltimateChangedSignal>().Dispatch();
    }

    /// <summary>The current tier, counted from 0.</summary>
    internal int GetCurrentUltimateTier() => activeItem?.GetLevel() - 1 ?? 0;

    IUltimateController ControllerOf(int id) =>
        allControllers.TryGetValue(id, out var controller)
            ? controller
            : allControllers[id] = diContainer.CreateFromNew<UltimateController>();

    void OnItemChanged(IItem item)
    {
        if (item is UltimateItem)
            Refresh();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.GameOver or GameState.LevelComplete or GameState.Reload:
                if (Controller is { IsEnabled: true })
                    Controller.Disable(immediate: true);
                Refresh();
                break;
            case GameState.StartPlay when IsEnabled:
                Controller?.Enable();
                break;
            case GameState.StartPlay:
                Controller?.Disable(immediate: true);
                break;
        }
    }
}
