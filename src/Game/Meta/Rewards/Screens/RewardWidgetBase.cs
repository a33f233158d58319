/*
 * Draws a reward as an icon above an amount and, on a tap, opens a popup that explains it.
 * SetReward stores the type, count and parent screen that OpenPreview reads later, then sets the
 * picture and text; SetRewardType shows a picture alone and turns the built-in teaser off. With
 * UsesViewObject, an object from a pool takes the place of the still icon, and the widget holds it
 * until ReleaseViewObject or a reward with another pool gives it back. Subclasses supply the icon
 * size and the amount label.
 */
using Tumbrix.Gameplay.Fx.Flights;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>Shows a reward as an icon over an amount. A tap can open a teaser that explains the reward.</summary>
public abstract class RewardWidgetBase(float iconSize) : View, IFlyingReward
{
    const float RandomBoosterScale = 0.65f;

    /// <summary>Whether to show the currency's animated icon instead of the still one.</summary>
    public bool UsesViewObject;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    /// <summary>
    /// May be null; OpenPreview then takes the reward as not being on the map.
    /// </summary>
    [Inject]
    readonly MapEventManager? mapEventManager;

    UIScreenBase? parentScreen;
    Action? customPreviewCallback;
    /// <summary>
    /// Set by SetRewardType and cleared by SetReward. While it is true, a tap opens no teaser,
    /// though a custom callback still runs.
    /// </summary>
    bool isRewardType;
    (SceneObject View, GameObjectPool Pool)? rewardView;

    internal Picture IconImage { get; private set; } = null!;
    internal Label RewardText { get; private set; } = null!;
    public InventoryType CurrentInventoryType { get; set; }
    public SuperNumber CurrentRewardCount { get; set; }
    public Transform ResourceTransform => IconImage.Transform;

    protected override Element Sketch() =>
        Tappable(Column(IconImage = Icon("ui/gift", iconSize), RewardText = AmountLabel()).Gaps(0)).Sounding(null).OnTap(OpenPreview);

    /// <summary>
    /// UsesViewObject is read during this call, so set it beforehand. With a null screen, a tap
    /// opens the ordinary teaser even while the map shows its standings.
    /// </summary>
    public virtual void SetReward(InventoryType rewardType, SuperNumber rewardCount, UIScreenBase? screen)
    {
        parentScreen = screen;
        isRewardType = false;
        CurrentInventoryType = rewardType;
        CurrentRewardCount = rewardCount;
        ShowIcon(rewardType);
        if (UsesViewObject)
            ShowViewObject(rewardType);
        // Written for every type, because a widget that showed BoosterRandom at 0.65 would
        // otherwise keep that scale for its next reward.
        IconImage.Transform.LocalScale = new(rewardType == InventoryType.BoosterRandom ? RandomBoosterScale : 1);
        SetRewardText(rewardCount.ToLine());
    }

    /// <summary>Shows the icon of a kind of reward, without an amount and without a teaser.</summary>
    public virtual void SetRewardType(InventoryType rewardType)
    {
        isRewardType = true;
        RewardText.IsShown = false;
        ShowIcon(rewardType);
    }

    /// <summary>Gives the animated icon back to its pool.</summary>
    internal void ReleaseViewObject()
    {
        // Matches only while a view is held, so a repeated call pushes nothing to the pool twice.
        if (rewardView is var (view, pool))
            pool.Push(view);
        rewardView = null;
        IconImage.Image.IsEnabled = true;
    }

    /// <summary>An invisible widget keeps its place in the layout.</summary>
    public virtual void SetVisible(bool visible) => this.Faded(visible ? 1 : 0);

    /// <summary>
    /// Also brings back the label that SetRewardType hides.
    /// </summary>
    public void SetRewardText(string text) => RewardText.Hidden(false).Text = text;

    /// <summary>Sets what a tap does instead of opening the teaser. With null, a tap opens the teaser again.</summary>
    public void SetCustomPreview(Action? onCustomPreview) => customPreviewCallback = onCustomPreview;

    public override void Sample() => SetReward(InventoryType.Diamond, 250, screen: null);

    protected abstract Label AmountLabel();

    void ShowIcon(InventoryType type)
    {
        if (inventoryTypeCollection.GetInfo(type)?.RewardSprite is { Length: > 0 } sprite)
            IconImage.Sprite = sprite;
        else
            Log.Error($"Sprite for {type} not found!");
    }

    void ShowViewObject(InventoryType type)
    {
        var pool = inventoryTypeCollection.InventoryViewPools.GetValueOrDefault(
            (type, inventoryTypeCollection.GetInfo(type)?.ViewId ?? "")
        );
        // The same pool means the right view is already in place: going from 10 to 20 of one
        // currency keeps the object and changes just the text. Two nulls also match, when there is
        // neither a pool nor a held view.
        if (pool == rewardView?.Pool)
            return;
        // Must come before the new view is stored, or the old one would be lost to its pool. It
        // also turns the still icon on again, which is what remains visible if the new type has no
        // pool.
        ReleaseViewObject();
        if (pool is null)
            return;
        // The icon is the view's parent, so the scale that SetReward gives the icon afterwards
        // applies to the view too.
        var view = pool.Pop(IconImage.Transform.Position, Quaternion.Identity, IconImage.Transform, worldPosStays: false);
        view.Transform.LocalScale = Vector3.One;
        view.Box.Stretch();
        rewardView = (view, pool);
        IconImage.Image.IsEnabled = false;
    }

    void OpenPreview()
    {
        customPreviewCallback?.Invoke();
        if (customPreviewCallback is not null || isRewardType)
            return;
        // Requiring a parent screen here is what allows parentScreen! below.
        bool isOnMap = mapEventManager?.IsShowingStandings == true && parentScreen is not null;
        var type = CurrentInventoryType;
        var anchor = NestedPopupProperties.At(this, parentScreen);
        // No teaser exists for a reward that is neither a common shard nor has a translation key;
        // the tap then gives only the vibration.
        if (inventoryTypeCollection.TeaserOf(type, isOnMap) is { } teaser)
        {
            // The properties must fit the popup that TeaserOf picked, so both choices depend on
            // the same isOnMap.
            GameScreenProperties properties = isOnMap
                ? new RewardsMapShardTeasingNestedPopupProperties(type, anchor.PositionAbove, anchor.PositionBelow, parentScreen!)
                : new RewardsShardTeasingNestedPopupProperties(type, anchor);
            uiManager.Open(teaser, properties).Forget();
        }
        hapticsController.PlayButtonPress();
    }
}
