/*
 * Draws one reward sprite and animates it every update from a single clock, age. TemplateOf fixes
 * the sprite for pooled copies, while Show looks it up by currency and falls back to the gift
 * icon.
 */
namespace Tumbrix.Meta.Wallet;

/// <summary>A currency's animated icon. It sways, and a gleam crosses it now and then.</summary>
sealed class AnimatedRewardIcon : View
{
    const float GleamPeriod = 2.4f;
    const float GleamSeconds = 0.7f;
    const float HoverPeriod = 2;
    const float HoverTilt = 3;
    const float HoverSwell = 0.03f;

    Picture icon = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    float age;

    public override bool IsFullScreen => true;

    protected override Element Sketch() => Stack(icon = Icon("ui/gift").Cover().Also(it => it.Image.Material = Material.Shine));

    public static Template<AnimatedRewardIcon> TemplateOf(string sprite) => new(nameof(AnimatedRewardIcon), root =>
        {
            var view = root.Add<AnimatedRewardIcon>();
            view.Build();
            // Has to follow Build, because the icon field stays null until Sketch has assigned it.
            view.icon.Sprite = sprite;
            return view;
        });

    AnimatedRewardIcon Show(InventoryType type)
    {
        icon.Sprite = inventoryTypeCollection.GetInfo(type)?.RewardSprite ?? "ui/gift";
        return this;
    }

    public override void Sample() => Show(InventoryType.Diamond).icon.Cover(400);

    // Each icon starts at a random point, so that neighbours don't move in step.
    protected override void OnEnable() => age = Rng.Look.Range(0, GleamPeriod);

    protected override void OnUpdate()
    {
        age += Time.RealDelta;
        // One sway lasts 2 seconds. At age 0 the icon is upright at scale 1.03; at 0.5 it is
        // tilted by 3 at scale 1.
        float phase = age / HoverPeriod * MathF.Tau;
        icon.Transform.LocalAngle = HoverTilt * MathF.Sin(phase);
        icon.Transform.LocalScale = new(1 + HoverSwell * MathF.Cos(phase));
        // Runs from 0 to 1 in the first 0.7 seconds of each 2.4, then stays at 1 until the next
        // period.
        icon.Image.Set("Location", MathF.Min(1, age % GleamPeriod / GleamSeconds));
    }
}
