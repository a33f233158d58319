using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>
/// Keeps the buttons at the sides of the menu. Features add and remove their buttons by class, and each button is made only once.
/// </summary>
public sealed class UISideButtonsController : IInitializable
{
    const float HintDelay = 1;
    const float HintSeconds = 5;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UISideButtonSettings uiSideButtonSettings = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    readonly OrderedDictionary<Type, UISideButton> activeButtons = [];
    readonly Dictionary<Type, UISideButton> knownButtons = [];

    SideButtonsHolderPanel? Holder => uiManager.GetScreen<SideButtonsHolderPanel>();

    bool IsOnBattleTab =>
        gameUIStates.CurrentState is MenuUIState && uiManager.GetScreen<NavBarPanel>()?.SelectedTab is null or NavBarTabType.Battle;

    public void Init() => signalHub.Get<ChangeStoreTabSignal>().AddListener(OnStoreTabChanged);

    /// <summary>
    /// Adds a button. The screens must have been made, so at start-up call this through <see cref="UiPreloader.RunWhenReady"/>.
    /// </summary>
    /// <param name="openHolderPanel">Whether to show the columns of buttons, if the player is on the menu's battle tab.</param>
    public T AddButton<T>(bool openHolderPanel)
        where T : UISideButton, new()
    {
        if (openHolderPanel && IsOnBattleTab)
            OpenPanel();
        if (activeButtons.TryGetValue(typeof(T), out var active))
            return (T)active;

        var button = GetButton<T>(includeInactive: true) ?? Create<T>();
        activeButtons[typeof(T)] = button;
        SortButtons();
        if (uiManager.IsVisible<SideButtonsHolderPanel>())
            button.Open();
        return button;
    }

    public void RemoveButton<T>()
        where T : UISideButton => Remove(typeof(T));

    public T? GetButton<T>(bool includeInactive = false)
        where T : UISideButton =>
        includeInactive || activeButtons.ContainsKey(typeof(T)) ? (T?)knownButtons.GetValueOrDefault(typeof(T)) : null;

    public bool IsButtonOpened<T>()
        where T : UISideButton => GetButton<T>() is { IsOpened: true };

    /// <summary>Shows a translated text in a bubble next to the button. The bubble disappears by itself.</summary>
    public void ShowButtonHint<T>(string message)
        where T : UISideButton
    {
        if (GetButton<T>(includeInactive: true) is not { } button)
            return;
        var hint = HintMessage.Over(button);
        hint.ShowWithAutohide(message, flip: IsRight(typeof(T)), HintDelay, HintSeconds, onHidden: null);
        hint.StandBeside(onTheLeft: IsRight(typeof(T)));
    }

    public void OpenPanel()
    {
        uiManager.Open<SideButtonsHolderPanel>().Forget();
        // A button may add or remove buttons as it opens.
        foreach (var button in activeButtons.Values.ToList())
            if (activeButtons.ContainsValue(button))
                button.Open();
        signalHub.Get<OnSideButtonsOpenPanel>().Dispatch();
    }

    /// <param name="removeAllButtons">Whether to remove all buttons, so that every feature has to add its button again.</param>
    public void ClosePanel(bool removeAllButtons)
    {
        foreach (var (type, button) in activeButtons.ToList())
        {
            if (removeAllButtons)
                Remove(type);
            else
                button.Close();
        }
        signalHub.Get<OnSideButtonsClosePanel>().Dispatch();
        uiManager.Close<SideButtonsHolderPanel>();
    }

    T Create<T>()
        where T : UISideButton, new()
    {
        if (IndexOf(typeof(T)) < 0)
            Log.Error($"{typeof(T).Name} is in no column of {nameof(UISideButtonSettings)}.");
        var holder = Holder ?? throw new InvalidOperationException("The side buttons' columns have not been made yet.");
        var button = Views.Make<T>((IsRight(typeof(T)) ? holder.RightColumn : holder.LeftColumn).Transform).Hidden();
        knownButtons[typeof(T)] = button;
        button.Create();
        return button;
    }

    void Remove(Type type)
    {
        if (activeButtons.Remove(type, out var button))
            button.Close();
    }

    void SortButtons()
    {
        foreach (var (_, button) in activeButtons.OrderBy(entry => IndexOf(entry.Key)))
            button.Transform.SiblingIndex = int.MaxValue;
    }

    bool IsRight(Type type) => uiSideButtonSettings.RightColumnButtons.Contains(type.Name);

    int IndexOf(Type type) =>
        (IsRight(type) ? uiSideButtonSettings.RightColumnButtons : uiSideButtonSettings.LeftColumnButtons).IndexOf(type.Name);

    void OnStoreTabChanged(NavBarTabType tab, Enum? section)
    {
        if (Holder is { Object.IsActive: true })
            ClosePanel(removeAllButtons: false);
    }
}
