namespace Tumbrix.Gameplay.Fx.Markers;

/// <summary>A trail to the HUD, with icons of the currency that the player gets.</summary>
sealed class FxUITrailWithIcon : Component
{
    public Particles[] Icons = [];

    /// <summary>One icon leads the trail, so the stream behind it gets one icon fewer than the count.</summary>
    public void SetCount(int count)
    {
        foreach (var stream in Icons.Where(particles => particles.Rate > 0))
            stream.MostAlive = Math.Max(count - 1, 0);
    }

    public void SetIcon(Sprite sprite)
    {
        foreach (var particles in Icons)
            particles.Sprite = sprite;
    }
}
