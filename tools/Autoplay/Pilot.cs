using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;

namespace Tumbrix.Autoplay;

/// <summary>
/// Plays a level like a person, through the pointer alone: <c>driver.Pilot = new Pilot(Skill.Middling).Steer</c>. The pilot's errors come
/// from a separate random stream, so that they don't change the level.
/// </summary>
public sealed class Pilot(Skill skill, int seed = 0)
{
    const float FingerHeight = 500;

    readonly RandomStream chance = new(seed);
    readonly Tactics tactics = new(skill);
    readonly Glimpse[] memory = [.. Enumerable.Range(0, 1 + Time.FramesIn(skill.Reaction)).Select(_ => new Glimpse())];
    readonly AbilityHand abilityHand = new(skill);
    readonly List<SeenBall> followed = [];
    int lastFrame = -1;
    int framesSeen;
    float finger;
    float goal;

    /// <summary>Moves the finger and returns its place in screen pixels. Call this once a frame.</summary>
    public Vector2 Steer()
    {
        var game = ProjectContext.Container;
        if (Time.Frame != lastFrame + 1)
            PutFingerDown(game);
        lastFrame = Time.Frame;

        memory[framesSeen % memory.Length].Take(game, before: memory[(framesSeen + memory.Length - 1) % memory.Length]);
        framesSeen++;
        if (framesSeen % Time.FramesIn(skill.Deliberation) == 0 && framesSeen >= memory.Length)
            Decide(memory[framesSeen % memory.Length]);
        finger = Mathf.MoveTowards(finger, goal, skill.HandSpeed * Time.FrameSeconds);
        Vector2 place = new((0.5f + finger / game.Get<CameraPositionController>().TotalWidth) * Screen.Width, FingerHeight);
        abilityHand.Act(game, place);
        return place;
    }

    /// <summary>After a break, the pilot looks at the field anew, and puts the finger where the cannon stands.</summary>
    void PutFingerDown(DiContainer game)
    {
        framesSeen = 0;
        finger = goal = game.Get<CannonManager>().GetMainCannon()?.Transform.Position.X ?? 0;
    }

    void Decide(Glimpse seen)
    {
        followed.Clear();
        followed.AddRange(seen.Balls);
        followed.Sort(static (one, other) => one.UntilLanding.CompareTo(other.UntilLanding));
        if (followed.Count > skill.Attention)
            followed.RemoveRange(skill.Attention, followed.Count - skill.Attention);

        // Errors grow with the number of balls.
        float strain = (float)followed.Count / skill.Attention;
        for (int i = 0; i < followed.Count; i++)
            followed[i] = followed[i] with { Pace = followed[i].Pace * (1 + skill.Misjudgement * strain * Error()) };
        goal = tactics.BestPlace(finger, followed, seen.Loot) + skill.Tremor * Error();
    }

    /// <summary>Returns a random number from -1 to 1, usually close to 0.</summary>
    float Error() => chance.Unit() - chance.Unit();
}
