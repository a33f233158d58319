namespace Tumbrix.Gameplay.Drones.Miner;

/// <summary>The miner with its eye, which looks towards the cannon, and the ray that marks the spot for its mine.</summary>
sealed class MinerDroneView : BaseDroneView
{
    const float LaserSeconds = 0.2f;
    const float GlancePerUnit = 0.08f;
    const float FarthestGlance = 0.13f;
    const float GlancePerStep = 0.02f;
    const float LeastDistanceToGlance = 0.2f;

    public static readonly Color GreenEye = Color.Hex(0x8CF03C);
    public static readonly Color YellowEye = Color.Hex(0xFFD21E);
    public static readonly Color RedEye = Color.Hex(0xFF3B4E);

    /// <summary>The eye of each model.</summary>
    public List<Image> Eyes = [];

    /// <summary>The ray below the drone, one unit long before it is scaled.</summary>
    [Given]
    public Image Laser = null!;

    Tween laserChange;
    float glance;

    public void SetEye(Color color) => Eyes.ForEach(eye => eye.Color = color);

    public void EnableLaser()
    {
        laserChange.Kill();
        Laser.Object.IsActive = true;
        laserChange = Laser.FadeTo(0.8f, LaserSeconds).From(0);
    }

    public void DisableLaser()
    {
        laserChange.Kill();
        laserChange = Laser.FadeTo(0, LaserSeconds).OnRealTime().OnComplete(HideLaser);
    }

    public void HideLaser()
    {
        laserChange.Kill();
        Laser.Object.IsActive = false;
    }

    public override void UpdateBlendShape(float distanceToTarget, bool isLeft)
    {
        float wanted = distanceToTarget > LeastDistanceToGlance ? Math.Min(GlancePerUnit * distanceToTarget, FarthestGlance) : 0;
        glance = Mathf.MoveTowards(glance, isLeft ? wanted : -wanted, GlancePerStep);
        foreach (var eye in Eyes)
            eye.Transform.LocalPosition = eye.Transform.LocalPosition with { X = glance };
        Laser.Transform.LocalScale = new(1, Math.Max(0, Laser.Transform.Position.Y), 1);
    }
}
