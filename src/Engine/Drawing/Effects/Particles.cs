using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Effects;

/// <summary>
/// Emits sprites: a burst, a steady stream, or both. Lengths are in the object's own units, so an effect grows with its object. Playing,
/// pausing or stopping an effect does the same to all effects below it in the object tree.
/// </summary>
/// <example>
/// <c>p.Burst = 12; p.Velocity = (3, 7); p.Drag = 4; p.SizeOverLife = [1, 0.8f, 0];</c>
/// </example>
public sealed class Particles : Renderer
{
    const float SeekStep = 1 / 30f;

    /// <summary>The picture of each particle; null for a white spot that fades towards its edge.</summary>
    public Sprite? Sprite;

    public bool PlaysOnEnable = true;

    /// <summary>Seconds before the burst and the stream begin.</summary>
    public float Delay;

    /// <summary>Seconds that the stream lasts. A loop streams without end and repeats the burst at this interval.</summary>
    public float Duration = 1;
    public bool Loops;

    /// <summary>The number of particles in one burst.</summary>
    public int Burst;

    /// <summary>Particles a second.</summary>
    public float Rate;
    public int MostAlive = 500;
    public Emitter Emitter = Emitter.Point;

    /// <summary>Whether particles are left behind when the object moves.</summary>
    public bool InWorld;

    public Spread Lifetime = 0.6f;
    public Spread Velocity;

    /// <summary>The width; the height follows from the sprite.</summary>
    public Spread Size = 0.3f;
    public Spread Angle;

    /// <summary>Degrees a second.</summary>
    public Spread Spin;

    /// <summary>Units a second squared, downwards; with a negative value, particles rise.</summary>
    public float Gravity;

    /// <summary>How fast particles slow down: at 1, about a third of the velocity is left after a second.</summary>
    public float Drag;

    /// <summary>Above 0, sprites turn with their direction of flight, and are longer the faster they fly.</summary>
    public float Stretch;

    /// <summary>Each particle takes one of these colours, times the renderer's colour.</summary>
    public Color[] Palette = [];

    /// <summary>Factors at even steps from birth to death: <c>[0, 1, 0]</c> swells and shrinks.</summary>
    public float[] SizeOverLife = [];

    /// <summary>Factors at even steps from birth to death: <c>[1, 0]</c> fades out.</summary>
    public float[] AlphaOverLife = [];

    /// <summary>Colours at even steps from birth to death, which multiply the particle's own colour.</summary>
    public Color[] ColorOverLife = [];

    readonly List<Particle> living = [];
    float speed = 1;
    bool onRealTime;
    bool isEmitting;
    bool isPaused;
    float time;
    float owed;
    Vector3? lastPosition;

    /// <summary>Whether the effect has particles left to emit and is not paused.</summary>
    public bool IsPlaying => isEmitting && !isPaused;

    /// <summary>Whether this emitter or one below it is still emitting or has particles left.</summary>
    public bool IsAlive => IsAliveBelow(Transform);

    public int Count => living.Count;

    /// <summary>How fast the effect's clock runs.</summary>
    public float Speed
    {
        get => speed;
        set => ForAll(value, static (each, to) => each.speed = to);
    }

    public bool OnRealTime
    {
        get => onRealTime;
        set => ForAll(value, static (each, to) => each.onRealTime = to);
    }

    /// <summary>The time on the effect's own clock, in seconds. Setting the time replays the effect up to that moment at once.</summary>
    public float Time
    {
        get => time;
        set => ForAll(value, static (each, to) => each.Seek(to));
    }

    internal override bool IsInWorldSpace => InWorld;

    protected override void OnEnable()
    {
        if (PlaysOnEnable && !isEmitting)
            Begin();
    }

    protected override void OnDisable() => End(clear: true);

    protected override void OnLateUpdate()
    {
        if (!isPaused && (isEmitting || living.Count > 0))
            Advance(speed * (onRealTime ? Timing.Time.RealDelta : Timing.Time.Delta));
    }

    /// <summary>Continues after a pause; otherwise starts from the beginning.</summary>
    public void Play() => ForAll(0, static (each, _) => each.Begin());

    public void Pause() => ForAll(0, static (each, _) => each.isPaused = true);

    /// <summary>Stops adding particles. Existing particles live to their end, unless they are cleared.</summary>
    public void Stop(bool clear = false) => ForAll(clear, static (each, clear) => each.End(clear));

    /// <summary>Sets the colour of this emitter and all below it.</summary>
    public void Tint(Color color) => ForAll(color, static (each, to) => each.Color = to);

    /// <summary>Adds particles at once, whether the effect is playing or not.</summary>
    public void Emit(int count) => Emit(count, Vector3.Zero);

    internal override void Draw(Painter painter) => ParticleQuads.Draw(this, CollectionsMarshal.AsSpan(living), painter);

    internal override Rect Outline(in Placement local)
    {
        Rect? outline = null;
        foreach (var particle in living)
        {
            var own = Rect.Around(local.At(particle.Position), new Vector2(particle.Size * local.Scale));
            outline = outline?.Union(own) ?? own;
        }
        return outline ?? Rect.Around(local.At(InWorld ? Transform.Position : default), default);
    }

    static bool IsAliveBelow(Transform transform)
    {
        foreach (var component in transform.Object.ComponentList)
            if (component is Particles { IsOn: true } each && (each.isEmitting || each.living.Count > 0))
                return true;
        return transform.ChildList.Exists(IsAliveBelow);
    }

    static void ForAllBelow<T>(Transform transform, T value, Action<Particles, T> action)
    {
        foreach (var child in transform.ChildList)
        {
            foreach (var component in child.Object.ComponentList)
                if (component is Particles each)
                    action(each, value);
            ForAllBelow(child, value, action);
        }
    }

    void ForAll<T>(T value, Action<Particles, T> action)
    {
        action(this, value);
        ForAllBelow(Transform, value, action);
    }

    void Begin()
    {
        if (!isPaused || time == 0)
        {
            isEmitting = true;
            time = 0;
            owed = 0;
            lastPosition = null;
        }
        isPaused = false;
    }

    void End(bool clear)
    {
        isEmitting = isPaused = false;
        if (clear)
            living.Clear();
    }

    void Seek(float seconds)
    {
        End(clear: true);
        Begin();
        for (; seconds > 0; seconds -= SeekStep)
            Advance(MathF.Min(seconds, SeekStep));
    }

    void Advance(float seconds)
    {
        Move(seconds);
        var from = time - Delay;
        time += seconds;
        if (isEmitting && time > Delay)
            GiveBirth(MathF.Max(from, 0), time - Delay);
    }

    void Move(float seconds)
    {
        var all = CollectionsMarshal.AsSpan(living);
        var kept = 0;
        var slowing = MathF.Exp(-Drag * seconds);
        foreach (ref var particle in all)
        {
            if ((particle.Age += seconds) >= particle.Lifetime)
                continue;
            particle.Velocity = (particle.Velocity - Vector3.UnitY * (Gravity * particle.Unit * seconds)) * slowing;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            all[kept++] = particle;
        }
        CollectionsMarshal.SetCount(living, kept);
    }

    void GiveBirth(float from, float to)
    {
        Emit(Burst * CyclesBegun(from, to));
        owed += Rate * ((Loops ? to : MathF.Min(to, Duration)) - from);
        var position = Transform.Position;
        Emit((int)owed, InWorld && lastPosition is { } last ? last - position : default);
        owed = owed % 1;
        lastPosition = position;
        isEmitting = Loops || to < Duration && Rate > 0;
    }

    /// <summary>Returns how many cycles begin at or after <paramref name="from"/> and before <paramref name="to"/>.</summary>
    int CyclesBegun(float from, float to) =>
        Loops && Duration > 0 ? (int)(MathF.Ceiling(to / Duration) - MathF.Ceiling(from / Duration))
        : from == 0 ? 1
        : 0;

    /// <param name="wake">The way back to the object's last position. The particles are spread along it, so that they don't clump.</param>
    void Emit(int count, Vector3 wake)
    {
        if (count <= 0)
            return;
        var space = InWorld ? Transform.ToWorld : Matrix4x4.Identity;
        var unit = Vector3.TransformNormal(Vector3.UnitX, space).Length();
        for (var i = 0; i < count && living.Count < MostAlive; i++)
        {
            var (place, way) = Emitter.Draw();
            living.Add(
                new Particle
                {
                    Position = Vector3.Transform(place.XYZ, space) + wake * i / count,
                    Velocity = Vector3.TransformNormal(way.XYZ, space) * Velocity.Draw(),
                    Lifetime = MathF.Max(Lifetime.Draw(), 1e-4f),
                    Size = Size.Draw() * unit,
                    Angle = Angle.Draw(),
                    Spin = Spin.Draw(),
                    Unit = unit,
                    Color = Palette.Length == 0 ? Color.White : Palette[Rng.Look.Range(0, Palette.Length)],
                }
            );
        }
    }
}
