using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Modes.Bosses.Looks;

/// <summary>The look of a boss. The boss winces instead of showing its health as a number.</summary>
public sealed class BossBallView : ASpriteBallView
{
    /// <summary>The boss winces at most this many times on the way from full health to none.</summary>
    const int Winces = 12;

    [Given]
    public Animator Animator = null!;

    /// <summary>The boss's pictures, from back to front.</summary>
    [Given]
    public Renderer[] Renderers = [];

    [Given]
    public Renderer HitFlashRenderer = null!;

    [Given]
    public Particles Roar = null!;

    Routine? flash;
    int winces;

    /// <summary>Larger than the collider, because some parts of a boss stick out.</summary>
    public override Rect Outline => Collider.Bounds.Grown(0.3f * GetScaledRadius());
    public override (int Min, int Max) MinMaxSortingOrders => (Order, Order + Renderers.Length - 1);

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        RefreshSortingOrder();
        Stop(flash);
        flash = null;
        winces = 0;
        HitFlashRenderer.IsEnabled = false;
        Animator.Play(BossClips.Idle);
    }

    public override void Refresh()
    {
        var due = (int)(Model.Wear * Winces);
        if (due == winces || !Animator.IsIn(BossClips.Idle))
            return;
        winces = due;
        Animator.Play(BossClips.Wince);
    }

    public override void RefreshSortingOrder()
    {
        for (var i = 0; i < Renderers.Length; i++)
            Renderers[i].Order = Order + i;
    }

    public override void ShakeOnHit(bool isCriticalDamage)
    {
        if (isCriticalDamage && IsOn && flash == null)
            flash = Start(Flash());
    }

    /// <summary>Plays the roar with which the boss arrives.</summary>
    internal void AnimateBallSpawn()
    {
        if (Animator.IsIn(BossClips.BurstPrepare) || Animator.IsIn(BossClips.BurstAttack))
            return;
        Animator.Play(BossClips.Spawn);
        Roar.Play();
    }

    internal void AnimateBurstBall() => Animator.Play(BossClips.BurstBall);

    IEnumerator<Wait> Flash()
    {
        for (var frame = 0; frame < 6; frame++)
        {
            HitFlashRenderer.IsEnabled = frame is 3 or 4;
            yield return Wait.Frame;
        }
        flash = null;
    }
}
