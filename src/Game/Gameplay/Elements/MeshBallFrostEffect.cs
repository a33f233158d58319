namespace Tumbrix.Gameplay.Elements;

/// <summary>The frost of a block or a dragon. A round shell can't follow their shape, so their own pictures turn to ice as well.</summary>
sealed class MeshBallFrostEffect : BaseFrostEffect
{
    static readonly Material Frozen = Material.Ice.Variant().Set("Amount", 0.7f);

    readonly List<(Renderer Part, Material Own)> frozen = [];

    public override void OnFrostStateFinished()
    {
        base.OnFrostStateFinished();
        foreach (var (part, own) in frozen)
            part.Material = own;
        frozen.Clear();
    }

    protected override void SetHitState()
    {
        base.SetHitState();
        foreach (
            var part in View
                .Object.All<Renderer>()
                .Where(part => part is not Particles && part.Object.Get<Text>() is null && part != Shell && part.Material != Frozen)
        )
        {
            frozen.Add((part, part.Material));
            part.Material = Frozen;
        }
    }
}
