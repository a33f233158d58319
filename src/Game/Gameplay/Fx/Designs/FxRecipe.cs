/*
 * Assembles one copy of an effect under the given root. BuildPlain and Build both start with
 * AddParts, which fills the list of parts; the later steps pick their renderers from that list
 * through All, by role and type. BuildPlain returns the bare object, with a timer unless the
 * design lasts. Build adds the FxObject that the design's Kind asks for, then its floater and
 * marker. A recipe serves for one build, since a second one would add to the same root and parts.
 */
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Builds one copy of a design: its layers, and the components that control them.</summary>
sealed class FxRecipe(FxDesign design, SceneObject root)
{
    /// <summary>An effect that waits for its last particle ends after this many seconds at the latest.</summary>
    const float LongestLife = 5;

    readonly FxLayerBuilder builder = new(design);
    /// <summary>
    /// Keeps each layer's role beside its renderer, because the renderer itself doesn't hold it.
    /// Floater texts and the root's own Particles are not in this list.
    /// </summary>
    readonly List<(FxRole Role, Renderer Renderer)> parts = [];
    SceneObject? mask;

    /// <summary>
    /// Made at first use, by a masked layer or by Build, and then shared, so an effect has one mask
    /// at most.
    /// </summary>
    SceneObject Mask => mask ??= AddMask();

    public SceneObject BuildPlain()
    {
        AddParts();
        if (design.Floater is { } floater)
            root.Add<FloaterFxComponent>().Text = FxLayerBuilder.KeptBetweenWalls(builder.AddText(root, floater));
        if (!design.Lasts)
            root.Add<PushToPoolAfterDelay>().DespawnAfter = design.Seconds;
        return root;
    }

    /// <summary>
    /// Sets how the effect ends: a lasting one doesn't despawn by itself, one without a floater
    /// waits for its particles, and one with a floater ends after design.Seconds, as its text is
    /// not among the ParticleSystems. Emitters are the tinted particles, or all particles if none
    /// is tinted.
    /// </summary>
    public FxObject Build(FxEnum id)
    {
        // Must come before AddEffect, which already looks up particles and renderers in the parts.
        AddParts();
        var effect = AddEffect();
        effect.FxType = id;
        effect.ParticleSystems = All<Particles>();
        (effect.DespawnMode, effect.MaxLifeTime) =
            design.Lasts ? (FxObject.AutoDespawnMode.None, LongestLife)
            : design.Floater is null ? (FxObject.AutoDespawnMode.WaitForParticles, LongestLife)
            : (FxObject.AutoDespawnMode.AfterDelay, design.Seconds);
        (effect as FxObjectWithSortingOrder)?.Renderers = All<Renderer>();
        (effect as FxObjectWithEmitters)?.Emitters = All<Particles>(FxRole.Tinted) is [_, ..] tinted ? tinted : All<Particles>();
        if (effect is FxObjectWithSpriteMask masked)
        {
            masked.SpriteMask = Mask.Get<SpriteMask>()!;
            masked.MaskShape = Mask.Get<Image>()!;
        }
        if (design.Floater is { } floater)
            AddFloater(floater);
        AddMarker();
        return effect;
    }

    /// <summary>
    /// A part needs all bits of the role: a layer that is Tinted and Icon (1 + 4 = 5) is found by
    /// either. None asks for no bits, so it matches every part.
    /// </summary>
    T[] All<T>(FxRole role = FxRole.None) => [.. parts.Where(part => (part.Role & role) == role).Select(part => part.Renderer).OfType<T>()];

    void AddParts()
    {
        // This component can play and stop all particles of a lasting effect together.
        if (design.Lasts)
            root.Add<Particles>();
        // Each charge gets a child of its own with a full set of layers in its own colour, so 3
        // charges and 4 layers make 12 parts.
        if (design.Charges is { } charges)
            root.Add<ChargeVFXController>().ChargedEffects = charges.ToDictionary(
                charge => charge.Key,
                charge => AddLayers(root.Child(charge.Key.ToString()), charge.Value)
            );
        else
            AddLayers(root, design.Color);
        if (All<Particles>(FxRole.Tinted) is [_, ..] tinted)
            root.Add<ParticleColorController>().Particles = [.. tinted];
    }

    /// <summary>
    /// A layer's place in the list is its order, so later layers lie above earlier ones. The parent
    /// is returned for the dictionary of charges.
    /// </summary>
    SceneObject AddLayers(SceneObject parent, Color tint)
    {
        foreach (var (order, layer) in design.Layers.Index())
            parts.Add((layer.Role, builder.Add((layer.Role & FxRole.Masked) == 0 ? parent : Mask, layer, order, tint)));
        return parent;
    }

    SceneObject AddMask()
    {
        var shape = root.Child("Mask");
        shape.Add<Image>(image =>
        {
            image.Sprite = Sprite.Disc;
            image.Area = Vector2.One;
            // The disc only lends its shape to the mask and isn't drawn itself.
            image.IsEnabled = false;
        });
        shape.Add<SpriteMask>();
        return shape;
    }

    FxObject AddEffect() =>
        design.Kind switch
        {
            FxKind.Sorted => root.Add<FxObjectWithSortingOrder>(),
            FxKind.Emitters => root.Add<FxObjectWithEmitters>(),
            FxKind.Masked => root.Add<FxObjectWithSpriteMask>(),
            FxKind.BallExplosion => root.Add<FxObjectBallExplosion>(burst =>
            {
                // A BallExplosion design needs at least one particle layer with the role Icon,
                // because the first one is taken without a check.
                burst.Pieces = All<Particles>(FxRole.Icon)[0];
                burst.Accents = All<Particles>(FxRole.Accent);
            }),
            FxKind.Paced => root.Add<FxObjectSimulationSpeed>(paced =>
                paced.SimulationSpeeds = [
                    .. All<Particles>()
                        .Select(each => new FxObjectSimulationSpeed.SimulationSpeed(each, 1, design.Pace.Min, design.Pace.Max)),
                ]
            ),
            FxKind.Offsets => root.Add<FxObjectWithRendererSortingOrder>(sorted =>
                sorted.RendererSortingOrder = [.. All<Renderer>().Select(renderer => (renderer, renderer.Order))]
            ),
            _ => root.Add<FxObject>(),
        };

    void AddFloater(FloaterDesign look)
    {
        var text = builder.AddText(root, look);
        var floater = root.Add<FloaterDamageFxComponent>();
        floater.DamageText = text;
        floater.DefaultColor = look.Color;
        // The animator sits on the text's own object, while the floater component sits on the
        // root. The floater can therefore follow a ball with the root and let the text drift
        // within it.
        floater.DamageTextAnimator = text.Object.Add<TMPAnimator>(animator =>
        {
            animator.Target = text;
            animator.Motion = look.Motion;
        });
    }

    /// <summary>
    /// Only Build calls this, so a marker has no effect on a plain design.
    /// </summary>
    void AddMarker()
    {
        switch (design.Marker)
        {
            case FxMarker.Bfg:
                root.Add<BfgVFXController>(bfg =>
                {
                    bfg.DisableOldSprite = true;
                    bfg.UseNewShootEffect = true;
                    bfg.TrailRenderers = All<Trail>();
                });
                break;
            case FxMarker.Laser:
                root.Add<LaserVFXController>().LifetimeEffects = All<Particles>(FxRole.Lasting);
                break;
            case FxMarker.GravityRay:
                root.Add<GravityRayVFXController>().UseScale = true;
                break;
            case FxMarker.TrailWithIcon:
                root.Add<FxUITrailWithIcon>().Icons = All<Particles>(FxRole.Icon);
                break;
        }
    }
}
