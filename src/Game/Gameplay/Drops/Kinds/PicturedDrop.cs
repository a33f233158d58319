using Tumbrix.Gameplay.Drops.Rules;

namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A drop whose one template serves several types, and which takes its picture from the type that it is given.</summary>
public abstract class PicturedDrop : ADrop
{
    [Inject]
    readonly LevelDropTypeCollection levelDropTypeCollection = null!;

    public override void Init(DropData drop, bool infiniteLifetime)
    {
        base.Init(drop, infiniteLifetime);
        Icon.Sprite = levelDropTypeCollection.GetInfo(drop.LevelDropType)?.Sprite ?? Icon.Sprite;
    }
}
