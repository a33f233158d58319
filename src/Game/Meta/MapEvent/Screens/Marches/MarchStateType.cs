namespace Tumbrix.Meta.MapEvent.Screens.Marches;

/// <summary>What a march slot shows.</summary>
enum MarchStateType
{
    NoActive = 0,
    Purchasable = 1,
    ActiveAttack = 2,
    ActiveCollect = 3,
    ClaimableCollect = 4,
    ActiveChest = 5,
    ClaimableChest = 6,
    ClaimableFailedChest = 7,
}

/// <summary>The look of a march slot in one state.</summary>
/// <param name="Key">The button's caption or its text key; null where the button shows a countdown.</param>
sealed record MarchItemState(string Icon, string Colour, string? Key)
{
    public static MarchItemState Of(MarchStateType type) =>
        type switch
        {
            MarchStateType.NoActive => new("map/marcher", "blue", "MAP_SEND"),
            MarchStateType.Purchasable => new("ui/lock", "green", "+"),
            MarchStateType.ActiveAttack => new("nav/battle", "red", null),
            MarchStateType.ActiveCollect => new("map/cart", "cyan", null),
            MarchStateType.ActiveChest => new("chest/gold", "purple", null),
            MarchStateType.ClaimableCollect => new("currency/metal", "green", "CLAIM"),
            MarchStateType.ClaimableChest => new("chest/gold-open", "green", "CLAIM"),
            _ => new("chest/wood-open", "green", "CLAIM"),
        };
}
