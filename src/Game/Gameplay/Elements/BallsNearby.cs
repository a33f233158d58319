using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Elements;

/// <summary>Balls as elements keep track of them. A ball that bursts gives its object to the next one at once, so none holds on to a controller.</summary>
static class BallsNearby
{
    extension(BallReference ball)
    {
        /// <summary>A ball whose burst is held back still is.</summary>
        public bool IsOnField => ball.Controller.Object.IsActiveInTree && ball.Controller.Model == ball.Model;

        public bool CanBeHurt => ball.IsOnField && ball.Model.CanTakeDamage;

        /// <summary>Where what clings to it belongs.</summary>
        public Vector3 Centre => ball.Controller.View.FXParent.Position;

        public float Diameter => 2 * ball.Controller.View.GetScaledRadius();

        /// <summary>The drawing order of what clings to it.</summary>
        public int ClingingOrder => ball.Controller.View.ClingingOrder;
    }

    /// <summary>The nearest first.</summary>
    public static List<BallReference> Within(Vector2 centre, float radius, Hit[] buffer) =>
        [
            .. buffer
                .Take(Physics.Circle(centre, radius, Layers.BallMask, buffer))
                .Select(hit => hit.Collider.Object.Get<ABallController>())
                .OfType<ABallController>()
                .Distinct()
                .Select(ball => new BallReference(ball.Model, ball)),
        ];
}
