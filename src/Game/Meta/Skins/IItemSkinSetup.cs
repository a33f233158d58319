using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Meta.Skins;

/// <summary>A skin as the catalogue describes it.</summary>
public interface IItemSkinSetup
{
    /// <summary>Also the id of its look.</summary>
    string SkinId { get; }
    SkinUnlockMode UnlockMode { get; }

    /// <summary>In diamonds.</summary>
    int Cost { get; }

    /// <summary>Holds from the unlock on, worn or not.</summary>
    BaseBonusData PermanentBonus { get; }

    /// <summary>Holds while the equipped weapon wears it.</summary>
    ItemSkinBonusData SkinBonus { get; }
}
