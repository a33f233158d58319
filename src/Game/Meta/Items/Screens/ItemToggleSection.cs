using Tumbrix.Meta.Store.Screens;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The grid of all items of one kind, in the order in which they are unlocked. The selected item pulses.</summary>
sealed class ItemToggleSection : View
{
    const int Columns = 4;

    Picture sign = null!;
    Label title = null!;
    Element counter = null!;
    Label unlockedCount = null!;
    Repeat<ItemUIToggle> toggles = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    ItemType kind = ItemType.Weapon;

    /// <summary>Raised for every tap on an item, even if the item is already selected.</summary>
    public event Action<ItemEntry>? OnItemSelected;

    public ItemUIToggle? SelectedToggle { get; private set; }

    SeenItems Seen => field ??= diContainer.Make<SeenItems>();

    protected override Element Sketch() =>
        Column(
                Row(sign = Icon("tab/weapons", 88), title = Heading("ITEMS_WEAPONS"), Space(), counter = Pill(unlockedCount = Small()))
                    .Gaps(14),
                toggles = Repeat<ItemUIToggle>(Columns).Gaps(16).FullWidth().Align(Anchor.Left)
            )
            .Gaps(12)
            .Wide(ShopWindow.Width);

    /// <summary>Sets which kind of item the grid shows, and returns the grid.</summary>
    public ItemToggleSection Of(ItemType itemType)
    {
        kind = itemType;
        string plural = kind == ItemType.Ability ? "Abilities" : $"{kind}s";
        sign.Sprite = $"tab/{plural.ToLowerInvariant()}";
        title.Say($"ITEMS_{plural.ToUpperInvariant()}");
        return this.Named(plural);
    }

    /// <summary>Fills the grid, or hides it if this kind of item is switched off.</summary>
    public void Fill()
    {
        var entries =
            from row in itemsManager.GetItemsConfigs()
            where row.Type == kind && (kind != ItemType.Drone || remoteConfigsManager.DronesConfig.Enabled)
            orderby row.Config.UserLevelToUnlock
            select new ItemEntry(row.Config, itemsManager);
        toggles.Fill(entries, (toggle, entry) => toggle.Show(entry, () => Choose(toggle)));
        IsShown = toggles.Rows.Count > 0;
        UpdateCounter();
    }

    /// <summary>Selects the equipped item without opening its sheet.</summary>
    public void OnOpened()
    {
        Fill();
        if (toggles.Rows.FirstOrDefault(toggle => toggle.Entry.IsEquipped) is { } equipped)
            Select(equipped);
    }

    public void OnClosed()
    {
        SelectedToggle?.SetSelected(false);
        SelectedToggle = null;
    }

    public void UpdateUI()
    {
        foreach (var toggle in toggles.Rows)
            toggle.UpdateUI();
        UpdateCounter();
    }

    /// <summary>Selects the item as a tap does. Returns null if this grid doesn't show the item.</summary>
    public ItemUIToggle? SelectItem(AItemConfig? config)
    {
        var toggle = toggles.Rows.FirstOrDefault(toggle => toggle.Entry.Config == config);
        if (toggle is not null)
            Choose(toggle);
        return toggle;
    }

    public override void Sample() => OnOpened();

    void UpdateCounter()
    {
        counter.IsShown = kind != ItemType.Defence;
        unlockedCount.Text = FormattableString.Invariant($"{toggles.Rows.Count(toggle => toggle.Entry.IsOwned)}/{toggles.Rows.Count}");
    }

    void Choose(ItemUIToggle toggle)
    {
        Select(toggle);
        OnItemSelected?.Invoke(toggle.Entry);
    }

    void Select(ItemUIToggle toggle)
    {
        if (toggle != SelectedToggle)
        {
            SelectedToggle?.SetSelected(false);
            toggle.SetSelected(true);
        }
        SelectedToggle = toggle;
        Seen.Note(toggle.Entry);
    }
}
