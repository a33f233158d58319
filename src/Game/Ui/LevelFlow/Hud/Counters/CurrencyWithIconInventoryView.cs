using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>A counter for something in the wallet, which counts up or down when the amount changes.</summary>
abstract class CurrencyWithIconInventoryView(InventoryType type, InventoryHudType hudType, string icon) : BaseInventoryTypeView(hudType)
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    public InventoryType Type { get; private set; } = type;
    public SuperNumber CurrentValue { get; private set; }

    /// <summary>The icon that rewards fly to.</summary>
    public Transform Coin => Face.Icon.Transform;

    protected Counter Face { get; private set; } = null!;

    /// <summary>Whether the counter leaves out the loot of the level, because the player has not claimed it yet.</summary>
    bool IsLootHeldBack =>
        RemoteConfigsManager.LevelLootConfig.IsEnabled && gameUIStates.CurrentState is GameplayUIState { Finish.IsLootClaimed: false };

    protected override Element Sketch() => Face = Counter(icon).Narrow(Type is not (InventoryType.Coin or InventoryType.Diamond));

    /// <summary>Makes the counter show another currency. The icon stays the same.</summary>
    public CurrencyWithIconInventoryView Counting(InventoryType type, InventoryHudType hudType)
    {
        Type = type;
        HudType = hudType;
        return this.Named(hudType.ToString());
    }

    public override void Sample() => Face.Amount.Text = Format(Type == InventoryType.Coin ? 12_480 : 35);

    protected virtual string Format(SuperNumber amount) => amount.ToLine();

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), (changed, _, _) => OnChanged(changed));
        subscriptions.Add(SignalHub.Get<HudForceUpdateRequest>(), OnChanged);
        subscriptions.Add(SignalHub.Get<UIStateChanged>(), (_, _) => OnChanged(Type));
    }

    protected override void Refresh() => Face.Amount.Text = Format(CurrentValue = Amount());

    SuperNumber Amount() =>
        IsLootHeldBack ? inventoryManager.Get(Type) - levelResourceManager.GetLevelCollectedCurrency(Type) : inventoryManager.Get(Type);

    void OnChanged(InventoryType changed)
    {
        if (changed != Type && changed != InventoryType.None)
            return;
        var (from, to) = (CurrentValue, Amount());
        if (from == to)
            return;
        CurrentValue = to;
        Face.Count(from, to, Format);
    }
}
