namespace Tumbrix.Core.Boot;

/// <summary>Collects the rows of all features' <see cref="IBindings"/>, in the order in which the services start.</summary>
static class GameBindings
{
    public static Binding[] Rows() =>
        [.. GameClasses.OneOfEach<IBindings>().SelectMany(feature => feature.Rows()).OrderBy(binding => binding.Row)];
}
