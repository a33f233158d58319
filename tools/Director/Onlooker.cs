using Tumbrix.Engine.Drawing.Painting;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Weapons.Bullets;

namespace Tumbrix.Director;

/// <summary>Looks at single frames of a fight: what of the player's own stands before the numbers, and what before his cannon?</summary>
sealed class Onlooker
{
    /// <summary>Fainter than this, nothing is hidden.</summary>
    const float Faintest = 0.15f;

    /// <summary>Where a target is looked at, as parts of its half width and height.</summary>
    static readonly Vector2[] Spots = [.. from x in Enumerable.Range(-3, 7) from y in Enumerable.Range(-1, 3) select new Vector2(x / 3.3f, y / 1.4f)];

    readonly QuadCatcher quads = new();
    readonly Painter painter;
    readonly List<Rect> numbers = [];
    readonly List<bool> isHidden = [];
    readonly Dictionary<string, int> culprits = [];
    readonly int[] balls = new int[5];

    public Onlooker() => painter = new(new Batcher(quads));

    public int Numbers { get; private set; }
    public int HiddenNumbers { get; private set; }
    public int Frames { get; private set; }

    /// <summary>In which something lay over the cannon.</summary>
    public int HiddenCannons { get; private set; }

    /// <summary>The share of the balls that wear the colour worn most.</summary>
    public float MostOfOneColor => balls.Max() / Math.Max(1f, balls.Sum());

    public override string ToString() =>
        $"{Numbers} numbers, {(float)HiddenNumbers / Math.Max(1, Numbers):P1} hidden; cannon hidden in {HiddenCannons} of {Frames} frames; "
        + $"colours from weak to strong {string.Join(" ", balls.Select(count => $"{count / Math.Max(1f, balls.Sum()):P0}"))}"
        + string.Concat(culprits.OrderByDescending(each => each.Value).Take(6).Select(each => $"\n    {each.Value} {each.Key}"));

    public void Look()
    {
        var camera = Camera.Main!;
        var cannon = ProjectContext.Container.Get<CannonManager>().GetMainCannon();
        painter.Lens = camera.Lens;
        painter.Clip = camera.Lens.Frame;
        numbers.Clear();
        isHidden.Clear();
        Rect? body = null;
        bool isCannonHidden = false;
        camera.DrawList.Collect(camera);
        foreach (var item in camera.DrawList.Items[..camera.DrawList.InterfaceStart])
        {
            var owner = OwnerOf(item.Renderer.Object);
            if (owner is ABallView && item.Renderer is Text { LetterCount: > 0 } label && camera.Lens.Frame.Contains(Outline(label).Center))
            {
                numbers.Add(Outline(label));
                isHidden.Add(false);
            }
            else if (owner is CannonView view && view == cannon?.View)
                body = BodyOf(cannon, camera.Lens);
            else if (owner is not (null or ABallView))
            {
                Paint(item);
                for (int i = 0; i < numbers.Count; i++)
                    isHidden[i] |= Covers(numbers[i], owner, item.Renderer);
                isCannonHidden |= body is { } seen && Covers(seen, owner, item.Renderer);
            }
        }
        Frames++;
        Numbers += numbers.Count;
        HiddenNumbers += isHidden.Count(hidden => hidden);
        HiddenCannons += isCannonHidden ? 1 : 0;
        CountColors();
    }

    /// <summary>To whom a picture belongs, if it is a ball's or the player's.</summary>
    static Component? OwnerOf(SceneObject at)
    {
        for (var place = at; place is not null; place = place.Parent)
        {
            Component? owner = place.Get<FxObject>();
            owner ??= place.Get<ABallView>();
            owner ??= place.Get<CannonView>();
            owner ??= place.Get<BaseBullet>();
            owner ??= place.Get<Missile>();
            owner ??= place.Get<ADrop>();
            owner ??= place.Get<BaseSpawnObject>();
            if (owner is not null)
                return owner;
            if (place.Parent is null)
                return place.All<Component>().FirstOrDefault(c => c is not Renderer);
        }
        return null;
    }

    static Rect Outline(Renderer renderer) => renderer.Outline(Camera.Main!.Lens.Place(renderer.Space));

    /// <summary>What can be hit of it, about.</summary>
    static Rect BodyOf(CannonController cannon, in Lens lens)
    {
        float scale = cannon.View.Transform.Scale.Y;
        return Rect.Around(lens.Project(cannon.Transform.Position + new Vector3(0, 0.6f * scale, 0)), new Vector2(0.8f, 1.2f) * scale);
    }

    void Paint(in DrawList.Item item)
    {
        quads.Clear();
        painter.Paint(item.Renderer, item.Opacity, item.PixelLength);
        painter.Batcher.Flush();
    }

    bool Covers(Rect target, Component owner, Renderer renderer)
    {
        foreach (var spot in Spots)
        {
            if (quads.AlphaAt(target.Center + target.Size / 2 * spot) < Faintest)
                continue;
            string culprit = $"{owner.Object.Name}: {renderer.GetType().Name} {renderer.Object.Name}";
            culprits[culprit] = culprits.GetValueOrDefault(culprit) + 1;
            return true;
        }
        return false;
    }

    void CountColors()
    {
        var game = ProjectContext.Container;
        var looks = game.Get<PrefabReferences>();
        Color[] scale = [looks.BallColorStep5, looks.BallColorStep4, looks.BallColorStep3, looks.BallColorStep2, looks.BallColorStep1];
        foreach (var ball in game.Get<BallSpawnManager>().Balls)
        {
            if (ball.Model.BallType is not (BallType.Normal or BallType.Block))
                continue;
            var color = ball.View.Color;
            balls[scale.Index().MinBy(step => Distance(step.Item, color)).Index]++;
        }
    }

    static float Distance(Color a, Color b) => new Vector3(a.R - b.R, a.G - b.G, a.B - b.B).LengthSquared();
}
