namespace Tumbrix.Core.Boot;

/// <summary>Every service of the game: the rows of all features' <see cref="IBindings"/>, in the order in which they start.</summary>
static class GameBindings
{
    public static Binding[] Rows() =>
        [.. GameClasses.OneOfEach<IBindings>().SelectMany(feature => feature.Rows()).OrderBy(binding => binding.Row)];
}
