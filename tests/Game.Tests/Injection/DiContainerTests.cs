/*
 * Pins down how DiContainer registers, finds and injects objects. The nested types form a small
 * model: Wheel inherits IPart through Part, and Cart asks for a required, a nullable, a named and
 * an array dependency, plus one declared in its base class. Each test works on a fresh container.
 */
namespace Tumbrix.Game.Tests.Injection;

public sealed class DiContainerTests : EngineTest
{
    readonly DiContainer container = new();

    interface IPart;

    [Fact]
    public void An_object_is_found_by_its_class_and_interfaces_but_not_by_its_base()
    {
        var wheel = container.CreateFromNew<Wheel>();

        Assert.Same(wheel, container.Get<Wheel>());
        Assert.Same(wheel, container.Get<IPart>());
        // The base class is no key, although the interface that Wheel gets through that very class
        // is one.
        Assert.Null(container.Find<Part>());
    }

    [Fact]
    public void An_id_hides_an_object_from_plain_look_ups_and_is_given_only_once()
    {
        var spare = container.CreateFromNew<Wheel>("spare");
        Assert.Null(container.Find<Wheel>());
        Assert.Throws<ArgumentException>(() => container.CreateFromNew<Wheel>("spare"));

        var first = container.CreateFromNew<Wheel>();
        var second = container.CreateFromNew<Wheel>();
        Assert.Same(first, container.Get<IPart>());
        // Objects without an id come first in order of creation, then the named one, although it
        // was made before them.
        Assert.Equal([first, second, spare], container.GetAll<IPart>());

        // Each object is taken out under the id it was created with.
        container.Unregister(new(spare, "spare"));
        container.Unregister(new(first));
        Assert.Equal([second], container.GetAll<IPart>());
    }

    [Fact]
    public void Fields_of_base_classes_are_filled_and_nullable_ones_may_stay_empty()
    {
        var wheel = container.CreateFromNew<Wheel>();
        var spare = container.CreateFromNew<Wheel>("spare");

        var cart = container.CreateFromNew<Cart>();

        // No Horn exists, so the nullable array is left null and not empty. Parts takes in the
        // named wheel too, unlike a plain look-up.
        Assert.Equal((wheel, spare, null, null), (cart.Wheel, cart.Spare, cart.Horn, cart.Horns));
        Assert.Equal([wheel, spare], cart.Parts);
    }

    [Fact]
    public void A_missing_dependency_names_both_sides()
    {
        // Only the plain wheel is made, so Spare is what fails. The exception names the missing
        // type and id, while the single logged error names the class that asked.
        container.CreateFromNew<Wheel>();

        var failure = Assert.Throws<KeyNotFoundException>(() => container.Inject(new Cart()));

        Assert.Equal(
            "[InjectionFramework] <color=red>Wheel</color> with id:<color=red>spare</color> not found in DiContainer",
            failure.Message
        );
        Assert.Contains("Injection error in <color=orange>Cart</color>", Assert.Single(TakeErrors()));
    }

    class Part : IPart;

    sealed class Wheel : Part;

    sealed class Horn;

    class Vehicle
    {
        /// <summary>
        /// Private and declared in the base, so injecting a Cart has to reach beyond the fields of
        /// Cart itself.
        /// </summary>
        [Inject]
        readonly Wheel wheel = null!;

        public Wheel Wheel => wheel;
    }

    sealed class Cart : Vehicle
    {
        [Inject]
        public readonly Horn? Horn = null;

        [Inject]
        public readonly Horn[]? Horns = null;

        [Inject("spare")]
        public readonly Wheel Spare = null!;

        [Inject]
        public readonly IPart[] Parts = null!;
    }
}
