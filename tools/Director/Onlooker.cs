using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Director;

/// <summary>Looks at single frames of a fight: does an effect, a drop or one of the player's objects hide a number or the cannon?</summary>
sealed class Onlooker
{
    /// <summary>A picture fainter than this hides nothing.</summary>
    const float Faintest = 0.15f;
    const int Culprits = 6;

    /// <summary>The points at which a number or the cannon is checked, from -1 to 1 across its width and its height.</summary>
    static readonly Vector2[] Spots =
    [
        .. from x in Enumerable.Range(-8, 17) from y in Enumerable.Range(-4, 9) select new Vector2(x / 8f, y / 4f),
    ];

    readonly QuadCatcher quads = new();
    readonly Painter painter;
    readonly List<Target> numbers = [];
    readonly Dictionary<string, int> culprits = [];
    Target? body;
    int frames;

    public Onlooker() => painter = new(new Batcher(quads));

    public int Numbers { get; private set; }
    public int HiddenNumbers { get; private set; }

    /// <summary>The number of frames in which the cannon was hidden.</summary>
    public int HiddenCannons { get; private set; }

    public override string ToString() =>
        $"{Numbers} numbers, {HiddenNumbers / Math.Max(1f, Numbers):P1} hidden; cannon hidden in {HiddenCannons} of {frames} frames"
        + string.Concat(culprits.OrderByDescending(each => each.Value).Take(Culprits).Select(each => $"\n  {each.Value} x {each.Key}"));

    public void Look()
    {
        var camera = Camera.Main!;
        painter.Lens = camera.Lens;
        painter.Clip = camera.Lens.Frame;
        numbers.Clear();
        body = null;
        camera.DrawList.Collect(camera);
        foreach (var item in camera.DrawList.Items[..camera.DrawList.InterfaceStart])
            Pass(item, camera.Lens);

        frames++;
        numbers.RemoveAll(number => number.Seen.Count == 0);
        Numbers += numbers.Count;
        HiddenNumbers += numbers.Count(number => number.IsHidden);
        HiddenCannons += body is { IsHidden: true } ? 1 : 0;
    }

    /// <summary>Called for each picture, from back to front. A picture can lie over the pictures before it.</summary>
    void Pass(in DrawList.Item item, in Lens lens)
    {
        var renderer = item.Renderer;
        var owner = OwnerOf(renderer.Object);
        if (owner is ABallView && renderer is Text label && label.Value.Any(char.IsDigit))
        {
            if (!lens.Frame.Contains(lens.Project(label.Transform.Position)))
                return;
            Paint(item);
            numbers.Add(new(LettersOf(label, lens)));
            numbers[^1].Seen.RemoveAll(spot => quads.AlphaAt(spot) < 0.5f);
        }
        else if (owner is CannonController { CannonModel.Type: CannonType.Main } cannon)
            // The glow of a charged cannon doesn't count as the cannon, because a picture can cover the glow without hiding the cannon.
            body ??= renderer.Object.Above<CannonView>() is null ? null : new(BodyOf(cannon, lens));
        else if (owner is not null)
            Cover(item, owner);
    }

    void Cover(in DrawList.Item item, Component owner)
    {
        Paint(item);
        bool isBall = owner is ABallView;
        foreach (var number in numbers)
        {
            // A number under another ball could not be read anyway.
            if (isBall)
                number.Seen.RemoveAll(spot => quads.AlphaAt(spot) > 0.5f);
            else
                Hide(number, item.Renderer, owner);
        }
        if (!isBall && body is { } cannon)
            Hide(cannon, item.Renderer, owner);
    }

    void Paint(in DrawList.Item item)
    {
        quads.Clear();
        painter.Paint(item.Renderer, item.Opacity, item.PixelLength);
        painter.Batcher.Flush();
    }

    void Hide(Target target, Renderer renderer, Component owner)
    {
        if (!target.Seen.Any(spot => quads.AlphaAt(spot) >= Faintest))
            return;
        target.IsHidden = true;
        string culprit = $"{owner.Object.Name}/{renderer.Object.Name} over {(target == body ? "the cannon" : "a number")}";
        culprits[culprit] = culprits.GetValueOrDefault(culprit) + 1;
    }

    /// <summary>The ball, the effect, the drop or the player's own object that a picture belongs to. Null for scenery.</summary>
    static Component? OwnerOf(SceneObject at)
    {
        for (var place = at; place is not null; place = place.Parent)
        {
            Component? owner = place.Get<FxObject>();
            owner ??= place.Get<BaseBallEffect>();
            owner ??= place.Get<ABallView>();
            owner ??= place.Get<CannonController>();
            owner ??= place.Get<BaseSpawnObject>();
            if (place.Layer is (>= Layers.Drop and <= Layers.Turret) or Layers.Projectile && place.Parent?.Layer != place.Layer)
                owner ??= place.Get<Component>();
            if (owner is not null)
                return owner;
        }
        return null;
    }

    static Rect LettersOf(Text label, in Lens lens)
    {
        var first = label.LetterRect(0);
        var last = label.LetterRect(label.LetterCount - 1);
        return lens.Place(label.Space).Outline(first.Union(last));
    }

    /// <summary>Roughly the part of the cannon that can be hit.</summary>
    static Rect BodyOf(CannonController cannon, in Lens lens)
    {
        float scale = cannon.View.Transform.Scale.Y;
        return Rect.Around(lens.Project(cannon.Transform.Position + new Vector3(0, 0.6f * scale, 0)), new Vector2(0.8f, 1.2f) * scale);
    }

    /// <summary>Something that the player has to see.</summary>
    sealed class Target(Rect area)
    {
        /// <summary>The points to check. For a number, only those on its digits that no ball covers.</summary>
        public readonly List<Vector2> Seen = [.. Spots.Select(spot => area.Center + area.Size / 2 * spot)];
        public bool IsHidden;
    }
}
