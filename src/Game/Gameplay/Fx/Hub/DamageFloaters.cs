using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>The texts that pop up on the field, such as the damage to a ball.</summary>
sealed class DamageFloaters(FxPoolService pools)
{
    /// <summary>After this many texts on the floor, the drawing order starts again at its lowest value.</summary>
    const int TextSortOrderRange = 30;
    const float MostTilt = 15;
    const float FloorDamageHeight = 0.15f;
    const float FloorGainHeight = -0.22f;

    [Inject]
    readonly CannonManager cannonManager = null!;

    int currentTextSortOrder;

    // There can be hundreds of hits a second, so the number is formatted only if the pool provides an effect to show it.
    public void OnBallGotCommonDamage(ABallController ball, DamageSource source, long damage)
    {
        if (PopAbove(ball, source, FloaterDamageCommonFxPrefab, Tilt()) is not { } floater)
            return;
        floater.ShowOn(ball.View, damage.ToSimpleK());
        if (
            ball.View.AttachedSpawnObjects.AttachedSpawnObjects.OfType<IBallCommonDamageColorizer>().FirstOrDefault()?.Color is
            { A: > 0 } color
        )
            floater.SetColor(color);
    }

    public void OnBallGotCriticalDamage(ABallController ball, DamageSource source, long damage) =>
        PopAbove(ball, source, FloaterCritFxPrefab)?.ShowOn(ball.View, damage.ToSimpleK());

    public void OnBallInstantlyKilled(ABallController ball, DamageSource source, long damage) =>
        PopAbove(ball, source, FloaterInstantKillFxPrefab)?.ShowOn(ball.View, Localization.GetTranslation("KILL"));

    public void OnCannonGotDamage(CannonModel model, long damage, float ballRadius)
    {
        if (cannonManager.GetMainCannon()?.Transform.Position is not { } cannon)
            return;
        var floater = Pop(FloaterDamageCannonFxPrefab, cannon + Vector3.UnitY);
        floater?.SetText(damage.ToSimpleK());
        floater?.SetTrigger(cannon.X > 0 ? "Left" : "Right");
    }

    public void CreateFloaterCustom(Vector2 position, string text)
    {
        // The text leans towards the middle, so that its rising letters stay on the screen.
        var floater = Pop(FloaterCustomFxPrefab, position.XYZ, MathF.CopySign(Tilt(), position.X));
        floater?.SetText(text);
        floater?.KeepBetweenWalls();
    }

    public void CreateFloorDamageFloater(Vector3 position, string text, bool isBoss) =>
        ShowOnFloor(FloorDamage, position with { Y = FloorDamageHeight }, text, isBoss);

    /// <summary>Shows a text that rises in front of the cannon.</summary>
    public void CreateFloorGainFloater(FxEnum id, float x, string text) =>
        ShowOnFloor(id, new(x, FloorGainHeight, 0), text, isBoss: false)?.DamageText.SortingLayer = SortingLayers.Cannon;

    static float Tilt() => Rng.Look.Range(-MostTilt, MostTilt);

    FloaterDamageFxComponent? ShowOnFloor(FxEnum id, Vector3 position, string text, bool isBoss)
    {
        if (Pop(id, position) is not { } floater)
            return null;
        floater.SetText(text, isBoss);
        floater.SetSortingOrder(floater.GetBaseSortingOrder() + currentTextSortOrder);
        currentTextSortOrder = (currentTextSortOrder + 1) % TextSortOrderRange;
        return floater;
    }

    FloaterDamageFxComponent? PopAbove(ABallController ball, DamageSource source, FxEnum id, float angle = 0)
    {
        if (ball is GlassBallController && (source & (DamageSource.Ground | DamageSource.Barrier)) != 0)
            return null;
        var area = ball.GetCommonDamageRect();
        return Pop(id, new(Rng.Look.Range(area.Left, area.Right), Rng.Look.Range(area.Bottom, area.Top), 0), angle);
    }

    FloaterDamageFxComponent? Pop(FxEnum id, Vector3 position, float angle = 0) =>
        pools.Pop(id, position, angle)?.Object.Get<FloaterDamageFxComponent>();
}
