using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Meta.Skins;

/// <summary>A skin as the catalogue describes it.</summary>
public interface IItemSkinSetup
{
    /// <summary>The skin's id, which is also the id of its look.</summary>
    string SkinId { get; }
    SkinUnlockMode UnlockMode { get; }

    /// <summary>In diamonds.</summary>
    int Cost { get; }

    /// <summary>Applies as soon as the skin is unlocked, whether it is worn or not.</summary>
    BaseBonusData PermanentBonus { get; }

    /// <summary>Applies while the equipped weapon wears the skin.</summary>
    ItemSkinBonusData SkinBonus { get; }
}
