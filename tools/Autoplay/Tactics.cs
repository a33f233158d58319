namespace Tumbrix.Autoplay;

/// <summary>
/// Chooses the cannon's place on the ground. Unless the pilot wants to lose, staying clear of the balls counts more than shooting at them
/// or picking up loot.
/// </summary>
sealed class Tactics(Skill skill)
{
    const float Reach = 4;
    const float Stride = 0.2f;
    const float Foresight = 0.7f;
    const int Moments = 14;
    const float BulletSpeed = 20;
    const float Muzzle = 1.5f;

    /// <summary>The distance that the cannon tries to keep from a ball.</summary>
    const float Berth = 0.55f;

    /// <summary>The cannon avoids the place under a boss that seems to land within this many seconds.</summary>
    const float Respect = 1.25f;

    const float DangerWeight = 30;
    const float LootWeight = 0.35f;
    const float TravelWeight = 0.06f;

    static readonly Rect Cannon = Rect.Between(new(-0.4f, 0), new(0.4f, 1.2f));

    readonly List<(Vector2 Place, float Radius, float Seconds)> threats = [];
    readonly List<(float X, float Radius, float Worth)> targets = [];

    readonly List<(float X, float Radius)> landings = [];

    /// <param name="balls">The balls as the pilot saw them <see cref="Skill.Reaction"/> seconds ago.</param>
    public float BestPlace(float from, List<SeenBall> balls, List<float> loot)
    {
        Foresee(balls);
        var best = from;
        var bestWorth = float.MinValue;
        for (int step = 0; step <= Mathf.RoundToInt(2 * Reach / Stride); step++)
        {
            float x = step * Stride - Reach;
            float worth = (AimAt(x) - DreadAt(x) - DangerWeight * DangerOn(from, x)) * (skill.WantsToLose ? -1 : 1);
            worth += LootWeight * LootAt(x, loot) - TravelWeight * MathF.Abs(x - from);
            if (worth > bestWorth)
            {
                best = x;
                bestWorth = worth;
            }
        }
        return best;
    }

    void Foresee(List<SeenBall> balls)
    {
        threats.Clear();
        targets.Clear();
        landings.Clear();
        foreach (var ball in balls)
        {
            for (int moment = 1; moment <= Moments && ball.Flier != Flier.Formation; moment++)
            {
                float seconds = Foresight * moment / Moments;
                if (ball.PlaceIn(skill.Reaction + seconds) is var place && place.Y - ball.Radius < Cannon.Top + Berth)
                    threats.Add((place, ball.Radius, seconds));
            }
            if (ball is { Flier: Flier.Boss, Velocity.Y: < 0 } && (ball.Radius - ball.Place.Y) / ball.Velocity.Y is < Respect and var left)
                landings.Add((ball.PlaceIn(left).X, ball.Radius));
            float soon = skill.Reaction + skill.Deliberation / 2;
            var met = ball.PlaceIn(soon + Math.Max(0, ball.PlaceIn(soon).Y - Muzzle) / BulletSpeed);
            if (met.Y > Muzzle)
                targets.Add((met.X, ball.Radius, ball.Worth));
        }
    }

    /// <summary>
    /// The danger of moving to a place and standing there. The nearer and the sooner a ball comes, the greater the danger.
    /// </summary>
    float DangerOn(float from, float to)
    {
        float worst = 0;
        foreach (var (place, radius, seconds) in threats)
        {
            // The cannon's whole path since the previous moment counts. Otherwise a quick hand could pass through a ball unnoticed.
            float was = Mathf.MoveTowards(from, to, skill.HandSpeed * (seconds - Foresight / Moments));
            float now = Mathf.MoveTowards(from, to, skill.HandSpeed * seconds);
            float x = Math.Clamp(place.X, Math.Min(was, now), Math.Max(was, now));
            var outside = new Vector2(MathF.Abs(place.X - x) - Cannon.Right, place.Y - Cannon.Top);
            float gap = Vector2.Max(outside, Vector2.Zero).Length() - radius;
            worst = Math.Max(worst, (Berth - gap) * MathF.Pow(1 - seconds / (Foresight + 0.1f), 2));
        }
        return worst;
    }

    float DreadAt(float x)
    {
        float sum = 0;
        foreach (var (place, radius) in landings)
            sum += 2 * Math.Max(0, radius + 2 * Berth - MathF.Abs(place - x));
        return sum;
    }

    float AimAt(float x)
    {
        float best = 0;
        foreach (var target in targets)
            best = Math.Max(best, target.Worth * (1 - MathF.Abs(target.X - x) / (target.Radius + 1)));
        return best;
    }

    static float LootAt(float x, List<float> loot)
    {
        float sum = 0;
        foreach (float drop in loot)
            sum += Mathf.InverseLerp(2, 0.5f, MathF.Abs(drop - x));
        return MathF.Sqrt(sum) * 2;
    }
}
