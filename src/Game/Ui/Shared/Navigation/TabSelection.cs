namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>How far a tab is selected, from 0 at rest to 1, gliding from one to the other.</summary>
sealed class TabSelection(SceneObject tab, Action<float> show)
{
    Tween glide;

    public float Part { get; private set; }

    public void GlideTo(float part, float seconds)
    {
        glide.Kill();
        if (seconds > 0)
            glide = Tween.Value(Part, part, seconds, Set).OnRealTime().TiedTo(tab);
        else
            Set(part);
    }

    void Set(float part) => show(Part = part);
}
