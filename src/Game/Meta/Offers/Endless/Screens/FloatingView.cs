/*
 * Provides pooled views that float up from a spot, used for claimed rewards and refused taps. A
 * caller gets one from Pop and then calls its Show, which fills it and starts the flight through
 * Appear; when the flight completes, the view returns to its pool.
 */
namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>Something that rises from a spot, fades, and goes back to its pool.</summary>
abstract class FloatingView : View
{
    const float Seconds = 1.3f;
    const float Rise = 190;

    Sequence flight;

    public static T Pop<T>(Vector3 position, Element holder)
        where T : FloatingView, new()
    {
        var template = Views.TemplateOf<T>();
        // The first view of each type creates the pool that later ones share.
        var pool = GameObjectPool.GetPoolOfPrefab(template) ?? GameObjectPool.CreatePool(template);
        var view = pool.Pop(position, Quaternion.Identity, holder.Transform).Get<T>()!.Free();
        view.Transform.Position = position;
        return view;
    }

    protected void Appear()
    {
        // A reused view ended its last flight at alpha 0, so it has to be made opaque again.
        this.Faded(1).Arrive();
        flight.Kill();
        // The target is worked out here, so callers must finish placing the view first. It rises
        // 190 units in 1.3 seconds and only then fades.
        flight = Tween
            .Sequence()
            .Append(Box.MoveTo(Box.Position + new Vector2(0, Rise), Seconds))
            .Append(Object.Get<CanvasGroup>()!.FadeTo(0, Motions.LeaveSeconds))
            .OnRealTime()
            .TiedTo(Object)
            .OnComplete(() => GameObjectPool.GetPoolOfInstance(Object)?.Push(Object));
    }
}

/// <summary>A claimed reward on its way up.</summary>
sealed class EndlessIapFloatingReward : FloatingView
{
    Picture rewardImage = null!;
    Label amount = null!;

    protected override Element Sketch() => Column(rewardImage = Icon("ui/gift", 130), amount = Strong().Gold()).Gaps(-10);

    public void Show(string rewardIcon, SuperNumber rewardCount)
    {
        rewardImage.Sprite = rewardIcon;
        amount.Text = $"+{rewardCount.ToLine()}";
        Appear();
    }

    public override void Sample() => amount.Text = "+50";
}

/// <summary>A message that says why a tap was refused.</summary>
sealed class FloatingMessageItem : FloatingView
{
    Label messageText = null!;

    protected override Element Sketch() => Toast(messageText = Text("ENDLESS_REWARD_FAILED_CLAIM").Grow());

    public void Show(string key)
    {
        messageText.Say(key);
        Appear();
    }
}
