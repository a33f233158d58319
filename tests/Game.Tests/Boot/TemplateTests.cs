using Tumbrix.Gameplay.Fx.Designs;

namespace Tumbrix.Game.Tests.Boot;

public sealed class TemplateTests
{
    [Fact]
    public void Every_template_builds_with_its_given_fields_and_its_services()
    {
        using var game = new TestGame().Start();
        var shelf = new SceneObject("Shelf", isActive: false).Transform;
        var addressed = Assets.Addresses.Concat(FxDesigns.All.Keys.Select(FxTemplates.AddressOf)).Select(Assets.Get<object>);
        var views = typeof(View)
            .Assembly.GetTypes()
            .Where(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsSubclassOf(typeof(View)))
            .Where(type => !type.IsSubclassOf(typeof(Widget)))
            .Select(Views.TemplateOf);

        // A template that throws fails the test here. Empty fields and missing services log errors, which fail the test at its end.
        var copies = addressed.OfType<Template>().Concat(views).Select(template => template.CopyObject(shelf)).ToList();

        Assert.NotEmpty(copies);
        Assert.Empty(copies.SelectMany(copy => copy.All<View>(inactive: true)).SelectMany(BoundFields.LeftEmpty));
    }
}
