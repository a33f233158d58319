namespace Tumbrix.Gameplay.Drops.Kinds;

/// <summary>A drop without an effect of its own. The code that spawned the drop reacts when it is collected.</summary>
public class GenericDrop : ADrop
{
    public string Id = "";
    public PickUpMode Mode;
    public string PickUpSoundName = "";
}

/// <summary>Where a collected generic drop goes.</summary>
public enum PickUpMode
{
    None = 0,
    MoveToChargeBar = 1,
}
