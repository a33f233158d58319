using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>A dragon's pictures put together on their hinges, facing right.</summary>
sealed class DragonRig
{
    public DragonRig(SceneObject figure)
    {
        Figure = figure;
        FarWing = Limb(figure, "dragon/wing", hinge: new(0.05f, 0.5f), centre: new(-0.72f, 0.72f));
        FarWing.LocalScale = new(0.9f);
        Tail = Limb(figure, "dragon/tail", new(-0.55f, -0.28f), new(-0.72f, 0.14f));
        NearWing = Limb(figure, "dragon/wing", new(-0.22f, 0.4f), new(-0.72f, 0.72f));
        Hide.Insert(0, Picture(figure, "dragon/body"));
        Picture(figure, "dragon/trim");

        Head = figure.Child("Head", 0.6f, 1.02f);
        Jaw = Limb(Head, "dragon/jaw", new(0.14f, -0.16f), new(0.4f, -0.06f), behind: "dragon/teeth");
        Ember = Picture(Head, "fx/glow", new(0.85f, -0.34f));
        Ember.Area = new(2.3f);
        Ember.Color = new(1, 0.62f, 0.1f);
        Picture(Ember.Object, "ball/glass").Area = new(0.78f);
        var skull = new Vector2(0.32f, 0.1f);
        Hide.Add(Picture(Head, "dragon/head", skull));
        Picture(Head, "dragon/face", skull);
        Hide.Add(Lid = Picture(Head, "dragon/lid", skull + new Vector2(0, 0.05f)));
    }

    public SceneObject Figure { get; }
    public SceneObject Head { get; }
    public Transform NearWing { get; }
    public Transform FarWing { get; }
    public Transform Tail { get; }
    public Transform Jaw { get; }
    public Image Lid { get; }

    /// <summary>The ball that grows between the dragon's jaws before the dragon spits it out.</summary>
    public Image Ember { get; }

    /// <summary>All pictures, from back to front.</summary>
    public List<Renderer> Parts { get; } = [];

    /// <summary>The parts of the dragon's hide. Their pictures are pale, so that the game can colour them. The body comes first.</summary>
    public List<Renderer> Hide { get; } = [];

    Transform Limb(SceneObject parent, string sprite, Vector2 hinge, Vector2 centre, string? behind = null)
    {
        var joint = parent.Child("Hinge", hinge.X, hinge.Y);
        if (behind is not null)
            Picture(joint, behind, centre);
        Hide.Add(Picture(joint, sprite, centre));
        return joint.Transform;
    }

    Image Picture(SceneObject parent, string sprite, Vector2 at = default)
    {
        var image = parent.Child(sprite, at.X, at.Y).Paint(sprite, SortingLayers.Ball, Parts.Count);
        Parts.Add(image);
        return image;
    }
}
