/*
 * Checks touches, queries and moving bodies. Place builds an object with a collider and an Ear,
 * and the ears write what they hear into one shared list. NextStep runs a single physics step and
 * returns that list as a line of words, so a test compares both the events and their order. The
 * constructor pairs layers 1 and 2, which most of the touch tests build on. Queries and bodies are
 * checked by their numbers instead.
 */
namespace Tumbrix.Engine.Tests.Collisions;

public sealed class PhysicsTests : EngineTest
{
    readonly List<string> heard = [];

    public PhysicsTests() => Physics.Pair(1, 2);

    /// <summary>
    /// Notes each event as a short word: a+x when a hears x enter, a=x for a stay, a-x for an exit
    /// and x.off when x's ear is disabled.
    /// </summary>
    sealed class Ear : Component
    {
        public List<string> Heard = [];
        public Action<Collider>? Entered;

        protected override void OnTouchEnter(Collider other)
        {
            Heard.Add($"{Object}+{other.Object}");
            // The reaction runs after the word is written, so whatever it sets off appears later
            // in the list.
            Entered?.Invoke(other);
        }

        protected override void OnTouchStay(Collider other) => Heard.Add($"{Object}={other.Object}");

        protected override void OnTouchExit(Collider other) => Heard.Add($"{Object}-{other.Object}");

        protected override void OnDisable() => Heard.Add($"{Object}.off");
    }

    T Place<T>(string name, int layer, float x, float y = 0)
        where T : Collider, new()
    {
        var placed = new SceneObject(name) { Layer = layer };
        // Depth follows the layer, so colliders that touch across layers 1 and 2 lie at different
        // depths, which must not matter.
        placed.Transform.Position = new(x, y, layer);
        placed.Add<Ear>().Heard = heard;
        return placed.Add<T>();
    }

    /// <summary>
    /// An unscaled disc has a radius of 0.5, on which the expected distances of the queries rest.
    /// </summary>
    CircleCollider Disc(string name, int layer, float x, float y = 0) => Place<CircleCollider>(name, layer, x, y);

    string NextStep()
    {
        App.Step(Time.FixedDelta);
        string words = string.Join(' ', heard);
        // Clearing makes the next call report only what was heard after this one.
        heard.Clear();
        return words;
    }

    [Fact]
    public void Exits_come_first_then_enters_then_stays_lower_layer_and_older_object_first()
    {
        var x = Disc("x", 2, 0);
        var y = Disc("y", 2, 0);
        var z = Disc("z", 2, 9);
        Disc("a", 1, 0);
        Disc("unpaired", 3, 0);
        // Switching x off and on again makes it the last to be enabled, yet it must still come
        // before y, because the age of the object decides.
        x.Object.IsActive = false;
        x.Object.IsActive = true;
        Assert.Equal("x.off a+x x+a a+y y+a", NextStep());
        (y.Transform.Position, z.Transform.Position) = (z.Transform.Position, y.Transform.Position);

        Assert.Equal("a-y y-a a+z z+a a=x x=a", NextStep());
    }

    [Theory]
    [InlineData("collider", "a-x x-a")]
    [InlineData("object", "a-x x-a x.off")]
    [InlineData("destroy", "a-x x-a x.off")]
    public void Going_off_ends_a_touch_at_once_and_before_any_disabling(string way, string expected)
    {
        Disc("a", 1, 0);
        var x = Disc("x", 2, 0);
        NextStep();
        if (way == "collider")
            x.IsEnabled = false;
        else if (way == "object")
            x.Object.IsActive = false;
        else
            x.Object.Destroy();

        // The words are there before any step has run. The list is not cleared here, so the same
        // text after NextStep proves that the step adds nothing.
        Assert.Equal(expected, string.Join(' ', heard));
        Assert.Equal(expected, NextStep());
    }

    [Fact]
    public void A_bullet_taken_by_the_first_ball_hits_no_second_one_and_hears_no_exit_without_its_enter()
    {
        // The lower layer hears first, so a switches the bullet off before x has heard its own
        // enter. Only a, which did hear one, gets an exit, and b is never reached.
        Disc("a", 1, 0).Object.Get<Ear>()!.Entered = bullet => bullet.Object.IsActive = false;
        Disc("b", 1, 0);
        Disc("x", 2, 0);

        Assert.Equal("a+x a-x x.off", NextStep());
    }

    [Fact]
    public void Ignoring_and_unpairing_end_touches()
    {
        var a = Disc("a", 1, 0);
        var x = Disc("x", 2, 0);
        NextStep();
        // The two are named in the opposite order when the touch is allowed again, and so are the
        // layers below: neither call may depend on the order.
        Physics.Ignore(x, a);
        Assert.Equal("a-x x-a", NextStep());
        Physics.Ignore(a, x, on: false);
        Assert.Equal("a+x x+a", NextStep());
        Physics.Pair(2, 1, touch: false);
        Assert.Equal("a-x x-a", NextStep());
    }

    [Fact]
    public void The_grid_finds_exactly_the_pairs_that_a_search_of_all_finds()
    {
        Physics.Pair(2, 2);
        List<Collider> all = [];
        for (int i = 0; i < 300; i++)
        {
            var name = $"c{i}";
            var layer = Rng.Range(1, 4);
            var at = Rng.InCircle() * 25;
            Collider made = (i % 4) switch
            {
                0 => Place<BoxCollider>(name, layer, at.X, at.Y),
                1 => Place<EdgeCollider>(name, layer, at.X, at.Y),
                2 => Place<PolygonCollider>(name, layer, at.X, at.Y),
                _ => Disc(name, layer, at.X, at.Y),
            };
            // A negative width mirrors the form, and uneven scales together with a turn stretch
            // its bounds, which are the hard cases for a grid.
            made.Transform.LocalScale = new(Rng.Range(-6f, 6f), Rng.Range(0.1f, 6f), 1);
            made.Transform.LocalAngle = Rng.Range(0f, 360f);
            all.Add(made);
        }
        // Both a+b and b+a come out of this search, as each side of a touch hears its own enter.
        // The query is deferred and runs again in the last comparison, after the step, which is
        // harmless because nothing here moves.
        var expected =
            from a in all
            from b in all
            where a != b && Physics.IsPaired(a.Object.Layer, b.Object.Layer) && a.Touches(b)
            select $"{a.Object}+{b.Object}";

        // Without enough touches the comparison would prove little.
        Assert.True(expected.Count() > 100);
        Assert.Equal(expected.Order(), NextStep().Split(' ').Order());
    }

    [Fact]
    public void Forms_follow_turn_and_scale_and_a_dent_is_outside()
    {
        var box = Place<BoxCollider>("box", 1, 0);
        // The disc begins at 1.15 − 0.5 = 0.65, beyond the box's side at 0.5 but within reach of
        // its corner at 0.707 once it is turned by 45 degrees.
        var disc = Disc("disc", 2, 1.15f);
        Assert.False(box.Touches(disc));
        box.Transform.LocalAngle = 45;
        Assert.True(box.Touches(disc));
        // A disc stays round: the larger scale counts, without its sign, so the width is 1 × 4.
        disc.Transform.LocalScale = new(1, -4, 1);
        Assert.Equal(4, disc.Bounds.Width, 0.001);

        var cup = Place<PolygonCollider>("cup", 1, 0);
        // This is a U with a floor from −4 to −3 and walls that taper upwards; the box at the
        // origin lies in the hollow between them.
        cup.Points = [new(-4, 4), new(-4, -4), new(4, -4), new(4, 4), new(3, -3), new(-3, -3)];
        Assert.False(cup.Touches(box));
        box.Transform.Position = new(0, -3.5f, 0);
        // The small box now lies wholly within the floor, where no edges cross, so the touch has
        // to be found by containment, from either side.
        box.Size = new(0.2f);
        Assert.True(cup.Touches(box));
        Assert.True(box.Touches(cup));
    }

    [Fact]
    public void Queries_keep_the_nearest_and_count_their_start_as_distance_zero()
    {
        Disc("far", 1, 8);
        Place<BoxCollider>("box", 1, 5);
        Disc("other layer", 2, 1);
        Disc("behind", 1, -4);
        Disc("disc", 1, 3);
        Place<BoxCollider>("start", 1, 0);
        Disc("off", 1, 2).IsEnabled = false;
        // Four colliders lie on the ray but there is room for three, so the farthest has to drop
        // out.
        var hits = new Hit[3];
        IEnumerable<(string, float)> Found(int count) => hits.Take(count).Select(hit => (hit.Collider.Object.Name, hit.Distance));

        // The direction is 7 long, yet distances come back in world units: 3 − 0.5 for the disc
        // and 5 − 0.5 for the box.
        Assert.Equal([("start", 0), ("disc", 2.5f), ("box", 4.5f)], Found(Physics.Ray(default, new(7, 0), 20, 1 << 1, hits)));
        Assert.Equal((new Vector2(4.5f, 0), new Vector2(-1, 0)), (hits[2].Point, hits[2].Normal));
        Assert.Equal(2, Physics.Ray(default, Vector2.UnitX, 4, 1 << 1, hits));
        Assert.Equal([("start", 0), ("disc", 2.5f), ("behind", 3.5f)], Found(Physics.Circle(default, 20, 1 << 1, hits)));
        // The result counts the hits stored, not those found, so it is 0 without room.
        Assert.Equal(0, Physics.Circle(default, 20, Physics.AllLayers, []));
    }

    [Fact]
    public void A_body_moves_in_the_next_step_glides_and_yields_to_whoever_sets_its_place()
    {
        var body = new SceneObject("Drone").Add<Body>();
        body.MoveTo(new(4, 0));
        App.Step(0.01f);
        Assert.Equal(0, body.Position.X);
        // Together 0.025 seconds have passed, enough for one step of 0.02. The 0.005 left over is
        // a quarter of a step, so the transform is shown a quarter of the way from 0 to 4.
        App.Step(0.015f);
        Assert.Equal(4, body.Position.X);
        Assert.Equal(1, body.Transform.Position.X, 0.01);
        // A place set from outside must win: the body may not pull the object back to 4.
        body.Transform.Position = new(9, 0, 0);
        Step(3);
        Assert.Equal(9, body.Transform.Position.X);
    }

    [Theory]
    [InlineData(true, -4.99f)]
    [InlineData(false, 0)]
    public void Only_bodies_on_real_time_fall_while_time_stands_still(bool onRealTime, float y)
    {
        var body = new SceneObject("Debris").Add<Body>(body =>
        {
            body.IsFalling = true;
            body.OnRealTime = onRealTime;
        });
        Time.Scale = 0;
        Step(60);

        Assert.Equal(y, body.Transform.Position.Y, 0.01);
    }
}
