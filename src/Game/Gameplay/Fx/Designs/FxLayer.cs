namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>One layer of an effect. Members with the same name in <see cref="Particles"/> or <see cref="Emitter"/> work alike.</summary>
sealed class FxLayer
{
    public FxShape Shape { get; init; }
    public FxRole Role { get; init; }

    /// <summary>A sprite's name; for <see cref="FxShape.Words"/>, a text's key.</summary>
    public string Sprite { get; init; } = "fx/glow";
    public Vector2 At { get; init; }

    /// <summary>Whether the layer's particles move with the effect instead of staying where they appeared.</summary>
    public bool Clings { get; init; }

    public bool PlaysOnEnable { get; init; } = true;
    public bool OnRealTime { get; init; }
    public int Burst { get; init; }
    public float Rate { get; init; }
    public float Delay { get; init; }
    public float Duration { get; init; } = 1;
    public bool Loops { get; init; }
    public int MostAlive { get; init; } = 500;

    public Spread Direction { get; init; } = (0, 360);
    public Spread Radius { get; init; }

    /// <summary>The width and height of a picture, or of the area in which particles appear.</summary>
    public Vector2 Area { get; init; }
    public Spread Lifetime { get; init; } = 0.4f;
    public Spread Velocity { get; init; }
    public Spread Size { get; init; } = 0.3f;
    public Spread Angle { get; init; }
    public Spread Spin { get; init; }
    public float Gravity { get; init; }
    public float Drag { get; init; }
    public float Stretch { get; init; }

    /// <summary>Each particle takes one of these colours. Other shapes take the first colour.</summary>
    public Color[] Colors { get; init; } = [];

    /// <summary>Factors that are spread evenly over a particle's life, or over a picture's <see cref="Duration"/>.</summary>
    public float[] Sizes { get; init; } = [];

    /// <inheritdoc cref="Sizes"/>
    public float[] Alphas { get; init; } = [];

    public float Seconds => Delay + (Rate > 0 && !Loops ? Duration : 0) + Lifetime.Max;
}

/// <summary>What a layer is drawn as.</summary>
enum FxShape
{
    Particles,

    /// <summary>One image that stays, and may throb and spin.</summary>
    Picture,

    /// <summary>A band behind the moving effect, as wide as the layer's size.</summary>
    Trail,
    Words,
}

[Flags]
enum FxRole
{
    None = 0,

    /// <summary>The layer takes the colour of the effect or of its ball.</summary>
    Tinted = 1,

    /// <summary>The layer takes the colour that the effect's ball started with. For a prize ball, the layer is yellow.</summary>
    Accent = 2,

    /// <summary>The layer's sprite may be exchanged.</summary>
    Icon = 4,

    /// <summary>The layer shows only within the effect's ball.</summary>
    Masked = 8,

    /// <summary>A laser beam sets the lifetime of the layer's particles.</summary>
    Lasting = 16,
}
