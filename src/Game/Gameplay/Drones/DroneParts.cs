using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;
using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Gameplay.Drones;

/// <summary>Parts that the templates of the drones share.</summary>
static class DroneParts
{
    /// <summary>The drawing order that puts drones in front of turrets.</summary>
    public const int Order = 80;

    /// <summary>Adds a drone's controller, body and view. The view has no model yet.</summary>
    public static TController Frame<TController, TView>(SceneObject root)
        where TController : BaseDroneMoveController<TView>, new()
        where TView : BaseDroneView, new()
    {
        var drone = root.Add<TController>();
        drone.Body = root.Add<Body>();
        drone.View = root.Child("View").Add<TView>();
        return drone;
    }

    /// <summary>Builds a model for the first four tiers and one for the last. Sprites that only the last tier uses end in "-5".</summary>
    public static (int, SceneObject)[] TwoModels(BaseDroneView view, Action<SceneObject, string> build)
    {
        return [(0, Model("")), (AItem.MaxLevel - 1, Model("-5"))];

        SceneObject Model(string ending)
        {
            var model = view.Object.Child("Model");
            build(model, ending);
            return model;
        }
    }

    public static void Rotor(SceneObject on, float x, float y, float scale)
    {
        var rotor = on.Child("Rotor", x, y).Show("drone/rotor", Order + 1).Transform;
        var spin = new AnimationClip(loop: true).Track(
            width => rotor.LocalScale = new(width * scale, scale, 1),
            (0, 1),
            (0.05f, 0.35f),
            (0.1f, 1)
        );
        rotor.Object.Add<Animator>().State("Spin", spin);
        rotor.Object.Add<AnimatorOffsetRandomizer>();
    }
}
