/*
 * Builds the scene objects of a barrier: one sleeping view for each row of the look table, and a
 * single health bar for all of them. Barrier is the entry point and calls View for each row. View
 * joins a collider box, a row of panels and two end caps, then makes every panel and cap a part
 * that can be thrown when the barrier breaks. The views keep the order of the table.
 */
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.SpawnObjects;
using static Tumbrix.Gameplay.Abilities.ChargeAbilityEffectType;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Abilities.Barriers;

/// <summary>The barrier in its five tiers.</summary>
[Templates]
static class BarrierTemplates
{
    const float Thickness = 0.44f;
    /// <summary>
    /// Sets how many panel pictures are loaded, panel-0 to panel-4, so a view accepts damage
    /// indexes 0 to 4.
    /// </summary>
    const int DamageStates = 5;

    /// <summary>
    /// The length is half the width, so 1.5 makes a barrier 3 units wide.
    /// </summary>
    static readonly Look[] Looks =
    [
        new(Lenght: 1.5f, Color: 0x5FDCFF, "barrier/cap-1", Barrier1_2, FxBarrierBreak_1_2),
        new(Lenght: 1.5f, Color: 0x6CB4FF, "barrier/cap-2", Barrier1_2, FxBarrierBreak_1_2),
        new(Lenght: 1.5f, Color: 0x6CF0A8, "barrier/cap-2", Barrier3, FxBarrierBreak_3),
        new(Lenght: 1.5f, Color: 0xC48BFF, "barrier/cap-3", Barrier4_5, FxBarrierBreak_4_5),
        new(Lenght: 1.5f, Color: 0xFFD84A, "barrier/cap-3", Barrier4_5, FxBarrierBreak_4_5),
    ];

    [Address("Abilities/Barrier")]
    public static BarrierController Barrier(SceneObject root)
    {
        var barrier = root.Add<BarrierController>();
        barrier.BarrierViews = [.. Looks.Select(look => View(root.Child("Tier").Asleep(), look))];
        barrier.HealthView = GadgetBar.Add(root.Child("Health", 0, -0.3f));
        return barrier;
    }

    static BarrierView View(SceneObject root, Look look)
    {
        var view = root.Add<BarrierView>();
        view.Lenght = look.Lenght;
        view.ChargedEffectType = look.Charge;
        view.DamagedFxEnum = look.Hit;
        // Appearing and breaking have only two variants, so they follow from the charge effect
        // instead of taking columns in the table.
        view.AppearanceFxEnum = look.Charge == Barrier1_2 ? FxBarrierGet_1_2 : FxBarrierGet_3_4_5;
        view.DestroyFxEnum = look.Charge == Barrier1_2 ? FxBarrierDestroy_1_2 : FxBarrierDestroy_3_4_5;
        view.BarrierCollider = Box(root.Child("Box"), look.Lenght);
        view.DamagedTiers = [.. Enumerable.Range(0, DamageStates).Select(state => Sprite.Named($"barrier/panel-{state}"))];
        view.Panels = Panels(root, look);
        Image[] caps = [Cap(root, look, side: -1), Cap(root, look, side: 1)];
        // Needs the finished panels and caps, because only pieces listed here are thrown and later
        // put back.
        view.Parts = [.. view.Panels.Concat(caps).Select(piece => piece.Object.Add<CannonPart>())];
        return view;
    }

    static Image[] Panels(SceneObject root, Look look)
    {
        // The row stops 0.2 short of both ends to leave room for the caps. A length of 1.5 gives a
        // span of 2.6, and 2.6 / 0.62 = 4.19 rounds to 4 panels.
        float span = 2 * look.Lenght - 0.4f;
        int count = Mathf.RoundToInt(span / 0.62f);
        // Centres each panel in its slot: 4 panels on 2.6 units stand at -0.975, -0.325, 0.325 and
        // 0.975. The extra 0.06 of width makes neighbours overlap, so no gap shows.
        return
        [
            .. from i in Enumerable.Range(0, count)
            let x = span * ((i + 0.5f) / count - 0.5f)
            select root.Child("Panel", x)
                .Show("barrier/panel-0", FieldProps.Foremost, Color.Hex(look.Color), new(span / count + 0.06f, 0.5f)),
        ];
    }

    static Image Cap(SceneObject root, Look look, int side)
    {
        // Drawn one step above the panels, so the cap covers the end of the row.
        var cap = root.Child("Cap", side * (look.Lenght - 0.1f)).Show(look.Cap, FieldProps.Foremost + 1);
        cap.FlipX = side < 0;
        return cap;
    }

    static BarrierCollider Box(SceneObject root, float lenght)
    {
        root.Layer = Layers.Barrier;
        root.Add<BoxCollider>().Size = new(2 * lenght, Thickness);
        return root.Add<BarrierCollider>();
    }

    sealed record Look(float Lenght, int Color, string Cap, ChargeAbilityEffectType Charge, FxEnum Hit);
}
