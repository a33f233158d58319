using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Items.Screens.Sheets;

/// <summary>One tier of an item and what it brings. When the tier is reached, the row flips over and comes back lit.</summary>
sealed class ItemUpgradeUIItem : View, IPrize
{
    const float FlipDelay = 0.2f;
    const float FlipSpeed = 1.2f;

    Picture card = null!;
    ItemStarState stars = null!;
    Label description = null!;
    Picture mark = null!;
    Sparks sparks = null!;

    Tween flip;
    int tier;

    public bool IsUpgraded { get; private set; }

    protected override Element Sketch() =>
        Stack(
            card = Card(
                    Row(stars = Insert<ItemStarState>()).Align(Anchor.Left).Wide(232),
                    description = Text().Align(Anchor.Left).Grow(),
                    mark = Icon("ui/lock", 56)
                )
                .Gaps(16)
                .Pad(20, 6, 24, 12)
                .Sized(944, 100),
            sparks = Sparks()
        );

    /// <summary>Shows a tier, but doesn't interrupt a flip that ends in the upgraded look anyway.</summary>
    /// <param name="level">The tier that the row stands for, from 1.</param>
    public void Show(int level, string descriptionKey, bool isUpgraded)
    {
        tier = level;
        description.Say(descriptionKey);
        if (flip.IsActive && isUpgraded)
            return;
        StopUnlockAnimation();
        SetUpgradeState(isUpgraded);
    }

    public void StartUnlockAnimation()
    {
        StopUnlockAnimation();
        SetUpgradeState(false);
        flip = Tween
            .Sequence()
            .Insert(0, Tween.Value(1, 0.7f, 0.3f, Scale).Ease(Ease.Linear))
            .Insert(0.075f, Tween.Value(0, 90, 0.075f, Turn).Ease(Ease.Linear).OnComplete(Light))
            .Insert(0.15f, Tween.Value(90, 360, 0.15f, Turn).Ease(Ease.Linear))
            .Insert(0.3f, Tween.Value(0.7f, 1.1f, 0.2f, Scale))
            .Insert(0.5f, Tween.Value(1.1f, 1, 0.2f, Scale).Ease(Ease.Linear))
            .Insert(0.5f, description.Transform.PunchScale(new(0.04f), 0.5f, vibrato: 0, elasticity: 0))
            .Insert(0.7f, card.Transform.PunchScale(new(0.1f), 0.6f, vibrato: 2, elasticity: 0.1f))
            .Delay(FlipDelay)
            .OnRealTime()
            .TiedTo(Object);
        flip.TimeScale = FlipSpeed;
    }

    /// <summary>Stops the flip, and leaves the row upright at its normal size.</summary>
    public void StopUnlockAnimation()
    {
        flip.Kill();
        Turn(0);
        Scale(1);
        description.Rest();
    }

    public override void Sample() => Show(3, "WEAPON_0_TIER_3", isUpgraded: true);

    protected override void OnDisable()
    {
        StopUnlockAnimation();
        SetUpgradeState(false);
    }

    void SetUpgradeState(bool upgraded)
    {
        IsUpgraded = upgraded;
        card.Sprite = upgraded ? "ui/card-yellow" : "ui/card";
        mark.Sprite = upgraded ? "ui/check-green" : "ui/lock";
        stars.Show(count: tier, lit: upgraded ? tier : 0);
    }

    void Light()
    {
        SetUpgradeState(true);
        sparks.Throw();
    }

    void Turn(float degrees) => card.Transform.LocalAngles = new(degrees, 0, 0);

    void Scale(float scale) => card.Transform.LocalScale = new(scale);
}
