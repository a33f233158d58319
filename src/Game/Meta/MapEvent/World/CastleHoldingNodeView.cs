/*
 * Draws one castle site from parts that OnCreate builds once: walls, tinted roofs, a portrait, an
 * info panel and a pin. SetOwnerData and SetNoOwner only redress these parts, through Dress. They
 * also set isTaken, which Zoom reads to decide whether the panel shows, so Zoom has to run after a
 * change of owner.
 */
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>A castle, which looks larger at higher levels. Without an owner, it shows a question mark.</summary>
public sealed class CastleHoldingNodeView : NodeView
{
    const float Scale = 2.5f;
    const int LevelsALook = 10;
    const int Looks = 3;

    MapHoldingInfoPanel infoPanel = null!;
    Image walls = null!;
    Image roofs = null!;
    SceneObject portrait = null!;
    Image portraitRing = null!;
    Image avatar = null!;
    bool isLocalPlayer;
    bool isTaken;

    public override NodeType NodeType => NodeType.Castle;

    internal void SetOwnerData(MapOwner owner)
    {
        isLocalPlayer = owner.Player.IsLocalPlayer;
        // The integer division moves the look up every ten levels, and Min caps it: level 9 gives
        // 1, level 10 gives 2, and level 47 gives 5, cut to 3.
        Dress(Math.Min(Looks, 1 + owner.Player.Level / LevelsALook), owner.Color, owner.Avatar);
        portrait.IsActive = !isLocalPlayer;
        isTaken = true;
        infoPanel.Show(owner.Name, owner.Player.ArmyPower, owner.Color, owner.IsOnline);
    }

    internal void SetNoOwner()
    {
        // The panel keeps the last owner's texts, and the next Zoom hides it because isTaken is
        // false.
        isLocalPlayer = isTaken = false;
        Dress(look: 1, Grey, "ui/question");
        portrait.IsActive = true;
    }

    public override void Zoom(MapZoom zoom)
    {
        Pin.Object.Transform.LocalScale = new(zoom.LargeScale * 1.2f);
        portrait.Transform.LocalScale = new(zoom.SmallScale * 1.1f);
        infoPanel.Object.Transform.LocalScale = new(zoom.SmallScale * 1.1f);
        infoPanel.Object.IsActive = isTaken && zoom.ShowsPowers;
    }

    protected override void OnCreate()
    {
        var body = AddBody(5.4f, 5.4f);
        walls = body.Picture("map/castle-1", y: 0.7f * Scale, scale: Scale);
        roofs = body.Picture("map/castle-1-roofs", y: 0.7f * Scale, scale: Scale);
        portrait = Object.Group("Portrait", MapLayers.Pins, 4.2f).Nearer(7).Tappable(new(0, 1.1f), new(2, 2.4f));
        portraitRing = portrait.Picture("map/pin", y: 1, scale: 1.9f);
        avatar = portrait.Picture("ui/question", y: 1.25f);
        avatar.Area = new(1.25f);
        infoPanel = new(Object, y: -1.2f);
        Pin = new(Object, 3.9f, "ui/upgrade", Yellow) { BusySign = "ui/home", BusyColor = Yellow };
    }

    void Dress(int look, Color color, string face)
    {
        // The number becomes part of the sprite's name, so a look outside 1 to 3 would ask for
        // other pictures. Only the roofs and the portrait's ring take the owner's colour.
        walls.Sprite = Sprite.Named(FormattableString.Invariant($"map/castle-{look}"));
        roofs.Sprite = Sprite.Named(FormattableString.Invariant($"map/castle-{look}-roofs"));
        roofs.Color = portraitRing.Color = color;
        avatar.Sprite = Sprite.Named(face);
    }
}
