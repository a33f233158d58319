using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Elements;

/// <summary>Helpers for everything that follows a ball or looks for balls.</summary>
static class BallsNearby
{
    extension(BallReference ball)
    {
        /// <summary>
        /// Stays true for a destroyed ball until it bursts. The models are compared because controllers are reused for other balls.
        /// </summary>
        public bool IsOnField => ball.Controller.Object.IsActiveInTree && ball.Controller.Model == ball.Model;

        public bool CanBeHurt => ball.IsOnField && ball.Model.CanTakeDamage;

        /// <summary>Where things that cling to the ball are placed.</summary>
        public Vector3 Centre => ball.Controller.View.FXParent.Position;

        public float Diameter => 2 * ball.Controller.View.GetScaledRadius();

        /// <summary>The drawing order of things that cling to the ball.</summary>
        public int ClingingOrder => ball.Controller.View.ClingingOrder;
    }

    /// <summary>The balls within a circle, the nearest first.</summary>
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
