/*
 * Animates the fill and the number together towards the new health. SetProgress does the main
 * work: it stops the previous glide and heartbeat through Calm, starts Pound at zero, and glides
 * from the width now drawn, so a hit during a glide continues without a jump. OnDamage only adds
 * the red flash.
 */
namespace Tumbrix.Gameplay.Modes.Bridge.Screens;

/// <summary>The bridge's usual health bar. It flashes red at a hit, and its heart pounds when no health is left.</summary>
sealed class DestroyableFloorHealthView : DestroyableFloorHealthViewBase
{
    const float ProgressSeconds = 0.65f;
    const float BlushSeconds = 0.4f;
    const float Beat = 1.2f;

    Tween glide;
    Tween blush;
    Sequence heartbeat;

    public override void SetProgress(float progress, float fullHp)
    {
        Show(force: false);
        Calm();
        if (progress == 0)
            Pound();
        glide = Tween.Value(FillWidth, InitialFillWidth * progress, ProgressSeconds, Draw).OnRealTime().TiedTo(Object);

        void Draw(float width)
        {
            SetFillWidth(width);
            // The number follows the moving fill: a width of 210 out of 420 with 2400 full health
            // shows 1200. While any health is left at least 1 is shown, since the cast would turn
            // 0.5 into 0.
            SetNumber(Math.Max((long)(width / InitialFillWidth * (double)fullHp), progress > 0 ? 1 : 0));
        }
    }

    public override void OnDamage(float oldValue, float newValue, float fullHealth)
    {
        blush.Kill();
        blush = HealthBarFill.Image.ColorTo(Green, BlushSeconds).From(Red).Ease(Ease.InCubic).OnRealTime();
    }

    public override void OnHeal(float oldValue, float newValue, float fullHealth) { }

    public override void HideImmediate()
    {
        base.HideImmediate();
        Calm();
    }

    void Calm()
    {
        glide.Kill();
        heartbeat.Kill();
        HeartIcon.Rest();
    }

    void Pound()
    {
        var heart = HeartIcon.Transform;
        heartbeat = Tween
            .Sequence()
            .Append(heart.ScaleTo(Beat, 0.1f))
            .Append(heart.ScaleTo(1, 0.1f).Ease(Ease.InQuad))
            .Append(heart.ScaleTo(Beat, 0.1f))
            .Append(heart.ScaleTo(1, 0.15f).Ease(Ease.InQuad))
            .AppendInterval(0.5f)
            .Loops(Tween.Forever)
            .OnRealTime()
            .TiedTo(Object);
    }
}
