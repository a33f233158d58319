using Tumbrix.Gameplay.Fx.Designs;

namespace Tumbrix.Gameplay.Fx;

static class Sprays
{
    /// <summary>Particles that look as a layer of content/Effects says. In the field they are drawn behind the balls unless they are given a layer.</summary>
    public static Particles Spray(this SceneObject on, string look, int sortingLayer = SortingLayers.Default, int order = 0) =>
        on.Add<Particles>(particles =>
        {
            FxLayerBuilder.Plain.Shape(particles, FxDesigns.Layer(look));
            particles.SortingLayer = sortingLayer;
            particles.Order = order;
        });
}
