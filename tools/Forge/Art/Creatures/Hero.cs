namespace Tumbrix.Forge.Art.Creatures;

/// <summary>The little gunner who stands in for the cannon in character mode. He wears his barrel as a hat.</summary>
static class Hero
{
    [OnSheet("hero", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [Centred("hero/body", 120, 140, Body), Centred("hero/foot", 44, 28, Foot), Centred("hero/whole", 120, 160, Whole)];

    static void Whole(Pen pen)
    {
        pen.Mirrored(() => pen.Put(Foot, 22, 65));
        pen.Put(Body, 0, -8);
    }

    static void Body(Pen pen)
    {
        pen.Put(barrel => Barrels.Cannon(barrel, Livery.Of(Red, 1)), 0, -32, .7f);
        pen.Put(ball => Balls.Sphere(ball, Yellow), 0, 22, .9f);
        pen.Body("M-43 8Q-38 -24 0 -24Q38 -24 43 8Q0 -2 -43 8Z", Red);
        pen.Mirrored(() =>
        {
            Faces.Eye(pen, 15, 21, 10, Blue);
            pen.Glow(29, 37, 9, Red.Alpha(.5f));
        });
        pen.Line("M-10 42Q0 51 10 42", Ink, 3.5f);
        pen.Mirrored(() => pen.Body(Circles((44, 52, 10), (36, 46, 4.5f)), White, 2.5f));
    }

    static void Foot(Pen pen) => pen.Body("M-16 10Q-18 -10 -2 -10Q18 -8 18 10Z", Red);
}
