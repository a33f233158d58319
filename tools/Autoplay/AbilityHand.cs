using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Autoplay;

/// <summary>Fires a charged ability as a person would: notices the full gauge, waits for a target, and lifts the finger briefly.</summary>
sealed class AbilityHand(Skill skill)
{
    const float BlinkSeconds = 0.12f;

    int framesCharged;
    int framesLifted;

    /// <summary>Call this once a frame, with the place of the finger.</summary>
    public void Act(DiContainer game, Vector2 finger)
    {
        if (framesLifted > 0)
        {
            if (--framesLifted == 0 && !Input.IsHeld)
                InputQueue.Press(finger);
            return;
        }
        framesCharged = game.Get<ChargeManager>().IsCharged ? framesCharged + 1 : 0;
        if (framesCharged <= Time.FramesIn(skill.Reaction + skill.Deliberation) || game.Get<BallSpawnManager>().Balls.Count == 0)
            return;
        InputQueue.Release(finger);
        framesLifted = Time.FramesIn(BlinkSeconds);
    }
}
