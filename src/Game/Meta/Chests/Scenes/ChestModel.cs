/*
 * Builds one chest from five images under a common body, and gives its animator three clips: idle,
 * landing and opening. The constructor makes the images before the clips, because building a clip
 * already looks up their hinges. The clips move the chest through small setters such as Squash and
 * LiftLid. Landing leads back to idle, while opening names no clip to follow it.
 */
namespace Tumbrix.Meta.Chests.Scenes;

/// <summary>A chest made of flat pictures, with its animations.</summary>
sealed class ChestModel
{
    public const string Idle = "Idle";
    public const string Land = "Land";
    public const string Open = "Open";

    /// <summary>The time in the opening clip at which the lid bursts open.</summary>
    public const float BurstTime = 0.8f;

    /// <summary>The height of the seam between lid and box.</summary>
    public const float Seam = 2.1f;

    readonly Transform body;
    readonly Image lid;
    readonly Image openLid;
    readonly Image loot;
    readonly Image box;
    readonly Image leak;

    public ChestModel(SceneObject rig, string name, Color light)
    {
        Light = light;
        Root = rig.Child(name);
        // Squash and Tilt change this one transform, so all five parts move together.
        body = Root.Child("Body").Transform;
        // Each part has a hinge at the height of the seam, so that it is scaled from there.
        openLid = Part($"chest/{name}-lid-open", above: 1.26f, order: 1);
        loot = Part($"chest/{name}-loot", above: 0.56f, order: 2);
        lid = Part($"chest/{name}-lid", above: 1.26f, order: 3);
        leak = Part("fx/glow", above: 0.1f, order: 4);
        box = Part($"chest/{name}-box", above: -0.7f, order: 5);
        leak.Area = new(7, 1.9f);
        leak.Color = Color.Lerp(light, White, 0.5f);
        leak.Material = Material.Additive;

        Animator = Root.Add<Animator>(animator => animator.OnRealTime = true);
        Animator.State(Idle, Breathing()).State(Land, Landing(), then: Idle).State(Open, Opening());
    }

    public SceneObject Root { get; }
    public Animator Animator { get; }
    public Color Light { get; }

    static Transform Hinge(Image part) => part.Transform.Parent!;

    /// <summary>
    /// Each part gets a hinge of its own, so that the open lid or the loot can be scaled without
    /// the others. The value of above counts from the hinge: the lid sits at 2.1 + 1.26 = 3.36 in
    /// the body's space.
    /// </summary>
    Image Part(string sprite, float above, int order)
    {
        var image = body.Object.Child("Hinge", 0, Seam).Child("Part", 0, above).Add<Image>();
        image.Sprite = Sprite.Named(sprite);
        image.Order = order;
        return image;
    }

    /// <summary>The chest breathes, and now and then something inside knocks against the lid.</summary>
    AnimationClip Breathing() =>
        Shut(new AnimationClip(2.4f, loop: true))
            .Track(Squash, (0, 0), (0.6f, 0.025f), (1.2f, 0), (1.5f, 0.07f), (1.62f, -0.07f), (1.85f, 0.03f), (2.05f, 0))
            .Track(Tilt, (1.5f, 0), (1.62f, 3), (1.74f, -3), (1.86f, 1.5f), (2, 0))
            .Track(LiftLid, (1.5f, 0), (1.64f, 0.2f, Ease.OutQuad), (1.82f, 0, Ease.InQuad));

    /// <summary>
    /// The chest starts stretched to 1.1 of its height, is flattened to 0.76 at 0.07, and then
    /// settles. The single tilt key straightens a chest that was caught in the middle of an idle
    /// knock.
    /// </summary>
    AnimationClip Landing() =>
        Shut(new AnimationClip())
            .Track(Squash, (0, -0.1f), (0.07f, 0.24f, Ease.OutQuad), (0.2f, -0.09f), (0.32f, 0.04f), (0.44f, 0))
            .Track(Tilt, (0, 0))
            .Track(LiftLid, (0.08f, 0), (0.2f, 0.34f, Ease.OutQuad), (0.34f, 0, Ease.InQuad));

    /// <summary>The chest rattles harder and harder, ducks, and throws its lid back.</summary>
    AnimationClip Opening()
    {
        const int Rattles = 13;
        // The sign alternates while the angle grows: -0.6 degrees at 0.05, 1.2 at 0.1, up to -7.8
        // at 0.65. The extra key at 0.72 sets the chest upright before the lid bursts open.
        var tilts = Enumerable.Range(0, Rattles + 1).Select(i => new Pose(i * 0.05f, (i % 2 == 0 ? 1 : -1) * i * 0.6f));
        // The closed lid gives way to the open lid and the loot at BurstTime. The white flash
        // peaks at that same moment and covers the swap, so these times must stay together.
        return new AnimationClip()
            .Show(Hinge(lid).Object, 0, until: BurstTime)
            .Show(Hinge(openLid).Object, BurstTime)
            .Show(Hinge(loot).Object, BurstTime)
            .Track(Tilt, [.. tilts, (0.72f, 0)])
            .Track(LiftLid, (0, 0), (0.6f, 0.36f, Ease.InQuad), (0.76f, 0.06f), (BurstTime, 0))
            .Track(Squash, (0, 0), (0.6f, -0.08f), (0.77f, 0.26f), (0.88f, -0.2f, Ease.OutQuad), (1.04f, 0.07f), (1.25f, 0))
            .Track(Whiten, (0.45f, 0), (BurstTime, 0.9f, Ease.InQuad), (1.05f, 0, Ease.OutQuad))
            .Track(height => Hinge(openLid).LocalScale = new(1, height, 1), (BurstTime, 0.3f), (1.1f, 1, Ease.OutBack))
            .Track(size => Hinge(loot).LocalScale = new(size, size, 1), (BurstTime, 0.4f), (1.15f, 1, Ease.OutBack));
    }

    /// <summary>
    /// Opening leaves the closed lid hidden and the open lid and loot visible. Clips of a closed
    /// chest start from here to undo that, and to clear a flash that was cut short.
    /// </summary>
    AnimationClip Shut(AnimationClip clip) =>
        clip.Show(Hinge(lid).Object, 0)
            .Show(Hinge(openLid).Object, 0, until: 0)
            .Show(Hinge(loot).Object, 0, until: 0)
            .Track(Whiten, (0, 0));

    /// <summary>
    /// A positive value flattens and widens: 0.1 gives a height of 0.9 and a width of 1.07. A
    /// negative value stretches the chest.
    /// </summary>
    void Squash(float by) => body.LocalScale = new(1 + by * 0.7f, 1 - by, 1);

    void Tilt(float degrees) => body.LocalAngle = degrees;

    /// <summary>
    /// Light leaks out as the lid rises: none at 0, and full strength from 0.2 upwards, since 0.2 *
    /// 5 = 1.
    /// </summary>
    void LiftLid(float by)
    {
        Hinge(lid).LocalPosition = new(0, Seam + by, 0);
        leak.Alpha = Mathf.Clamp01(by * 5);
    }

    /// <summary>
    /// The leak is left out, so its glow keeps its own colour during the flash.
    /// </summary>
    void Whiten(float amount)
    {
        foreach (var part in (ReadOnlySpan<Image>)[lid, openLid, loot, box])
            part.Flash = White.WithAlpha(amount);
    }
}
