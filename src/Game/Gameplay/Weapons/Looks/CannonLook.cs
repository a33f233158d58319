using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Weapons.CannonSkins;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>One half of what the player sees of a cannon: the weapon, or the wheels under it.</summary>
public abstract class CannonLook : Component
{
    public ViewTransition Transition { get; set; } = new();

    /// <summary>What flies apart when the cannon explodes.</summary>
    public CannonPart[] Parts = [];

    /// <summary>Hidden while the cannon lies in pieces.</summary>
    public SceneObject[] ExplodeDisabledParts = [];

    /// <summary>Hidden at first, and again when the parts of an exploded cannon return.</summary>
    public SceneObject[] StartDisabledParts = [];

    /// <summary>The pictures that flash and fade with the cannon.</summary>
    public List<Image> SpriteRenderers = [];

    /// <summary>Images that show the livery, each with the ending of its sprite's name.</summary>
    public List<(Image Image, string Ending)> Painted = [];

    string[] liveries = [];

    public string Id { get; private set; } = "";
    public CannonView? CurrentCannonView { get; set; }
    public CannonModel? CannonModel { get; set; }

    /// <summary>The tier that is shown, counted from 0.</summary>
    internal int Tier { get; private set; }

    public virtual void Init(WeaponPrefabInfo info)
    {
        Id = info.Id;
        liveries = info.Liveries;
        SetTier(0);
        foreach (var part in StartDisabledParts)
            part.IsActive = false;
    }

    public virtual void SetTier(int tier)
    {
        Tier = Math.Max(tier, 0);
        if (liveries.ElementAtOrLast(Tier) is not { } livery)
            return;
        foreach (var (image, ending) in Painted)
            image.Sprite = Sprite.Named(livery + ending);
    }

    /// <summary>Dresses the look in the selected cannon skin. Does nothing for a look without a selector.</summary>
    internal void TryInitSkinSelector() => Object.Get<SkinSelector>()?.Init();

    public virtual void ResetState() { }

    public virtual void Show() { }

    public virtual void Hide() { }
}
