/*
 * Checks three small scene components on one shared object, without starting a game: a timed
 * particle controller, a visibility tracker and a scaler that holds its world size. Each test adds
 * the component to the object made in the constructor, changes the object and steps the driver
 * before it reads the result.
 */
using Tumbrix.Gameplay.Fx.Visuals;

namespace Tumbrix.Game.Tests.Fx;

public sealed class VisualsTests : EngineTest
{
    readonly SceneObject thing;
    readonly Driver driver = new();

    public VisualsTests() => thing = new("Thing");

    [Fact]
    public void A_timeline_that_plays_its_particles_repeats()
    {
        var particles = thing.Add<Particles>(it =>
        {
            it.PlaysOnEnable = false;
            it.Loops = true;
            it.Rate = 30;
        });
        thing.Add<ParticleSystemController>(it =>
        {
            it.Preview = true;
            // The actions are listed out of time order, so the controller has to go by their times
            // and not by their places in the list.
            it.Actions = [new(ParticleActionType.Stop, 2, particles), new(ParticleActionType.Play, 1, particles)];
        });

        // The checks fall at 0.9, 1.1, 2.9, 3.2 and 4.2 s. Play comes at 1 and Stop at 2, but
        // particles already in the air live on past 2.9. Being alive again at 4.2 shows the
        // repeat.
        foreach (var (seconds, isAlive) in new[] { (0.9f, false), (0.2f, true), (1.8f, true), (0.3f, false), (1, true) })
        {
            driver.Wait(seconds);
            Assert.Equal(isAlive, particles.IsAlive);
        }
    }

    [Fact]
    public void A_tracker_forgets_what_it_saw_and_who_listened_when_it_is_switched_off()
    {
        new SceneObject("Camera").Add<Camera>();
        thing.Add<Image>().Sprite = Sprite.Disc;
        var tracker = thing.Add<RendererVisibilityTracker>();
        var heard = 0;
        tracker.BecameVisibleEvent += () => heard++;
        driver.Step(2);
        thing.Transform.Position = new(50, 0, 0);
        driver.Step(2);
        Assert.Equal((false, true), (tracker.IsVisible, tracker.HasBecomeVisibleAtLeastOnce));

        // There is no step between off and on, so the tracker must forget in the switch itself and
        // not in a later update.
        thing.IsActive = false;
        thing.IsActive = true;
        Assert.False(tracker.HasBecomeVisibleAtLeastOnce);
        thing.Transform.Position = default;
        driver.Step(2);
        // The count stays at the 1 from the first appearance, although the object is visible
        // again, because the listener went with the switch.
        Assert.Equal((true, 1), (tracker.IsVisible, heard));
    }

    [Fact]
    public void A_scaler_survives_a_parent_that_shrinks_to_nothing()
    {
        var child = thing.Child("Child").Add<PersistentGlobalScaler>();
        // Zero is the hard case, as no local scale can make up for it. At 0.5 the child needs a
        // local scale of 2 to be back at 1.
        foreach (var scale in new[] { 4f, 0, 0.5f })
        {
            thing.Transform.LocalScale = new(scale);
            driver.Step(2);
        }
        Assert.Equal(1, child.Transform.Scale.X, 0.001f);
    }
}
