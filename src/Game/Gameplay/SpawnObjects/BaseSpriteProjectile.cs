namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A projectile that shows one picture, and another one during double damage.</summary>
class BaseSpriteProjectile : BaseProjectile
{
    public Image? SpriteRenderer;
    public Sprite? DoubleDamageSprite;

    Sprite? normalSprite;

    protected override void OnCreate() => normalSprite = SpriteRenderer?.Sprite;

    public override void SetDoubleDamageView(bool active) => SpriteRenderer?.Sprite = active ? DoubleDamageSprite : normalSprite;
}
