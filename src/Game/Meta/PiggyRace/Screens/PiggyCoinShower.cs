/*
 * Plays a short show: a pill with the collected amount appears at a chosen spot on the screen, and
 * then coins fly from it to a target. The caller starts Play as a coroutine, which picks the spot,
 * fills the coins and hides the view at the end. OnLateUpdate holds the view at that spot, and Fly
 * animates each coin.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.PiggyRace.Screens;

/// <summary>Shows how many piggy coins the player has received, and then flies coins to their target.</summary>
sealed class PiggyCoinShower : View
{
    /// <summary>
    /// The whole show, including the 0.25 seconds before the coins start. A flight takes at most
    /// 0.1 + 2 × 0.25 + 2 × 0.05 = 0.7 seconds, so it ends before the view is hidden.
    /// </summary>
    const float Seconds = 1.75f;

    /// <summary>This drawing order is in front of the rest of the menu.</summary>
    public const int Order = 20000;
    const int MostCoins = 55;
    const float CoinAnimationDuration = 0.25f;
    const float PopSeconds = 0.05f;
    const float PopScale = 1.8f;
    const float Scatter = 1.5f;
    const float MostShift = 600;

    static readonly Vector2 PillSize = new(360, 130);
    static readonly Vector2 AboveCannon = new(0, 100);

    Element backgroundBlocker = null!;
    Element collectedPiggyCoinsArea = null!;
    Label collectedCoins = null!;
    Repeat<FlyingPiggyCoin> coins = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    Vector3 spot;

    protected override Element Sketch()
    {
        // One above Order, which the side button gives its own canvas during the show, so the
        // coins are drawn over the button.
        Object.Add<Canvas>().Order = Order + 1;
        return Stack(
            backgroundBlocker = Stack().Sized(Screen.Width, Screen.Height).Straddle(Anchor.Center).OnTap(() => backgroundBlocker.Hidden()),
            collectedPiggyCoinsArea = Pill(Icon("currency/piggy-coin", 110), collectedCoins = Heading("+120")).Pad(24, 8, 36, 8),
            coins = Repeat<FlyingPiggyCoin>().Straddle(Anchor.Center)
        );
    }

    /// <summary>Nothing behind the shower can be tapped until the show is over or the player has tapped once.</summary>
    public IEnumerator<Wait> Play(int collected, Transform target)
    {
        burstEffectManager.Announce(InventoryType.PiggyCoin, target);
        var room = new FreeRoom();
        IsShown = backgroundBlocker.IsShown = true;
        collectedCoins.Text = $"+{NumberText.Of(collected)}";
        var middle = Rect.Around(Screen.Size / 2 + AboveCannon, PillSize);
        var place = room.Nearest(middle, middle.Y - MostShift, middle.Y + MostShift, sparesWords: true);
        // Set before the first wait, because OnLateUpdate moves the view here in every frame.
        spot = Transform.PointToWorld(new(Box.FromScreen(place.Center), 0));
        collectedPiggyCoinsArea.Arrive();
        coins.Clear();
        yield return Wait.Seconds(CoinAnimationDuration);
        // The label gets the full amount, but the number of flying coins is capped: 200 collected
        // coins send off 55.
        coins.Fill(Enumerable.Range(0, Math.Min(collected, MostCoins)), (coin, _) => Fly(coin.Free().Transform, target.Position));
        yield return Wait.Seconds(Seconds - CoinAnimationDuration);
        IsShown = false;
    }

    // The column of side buttons around the shower may still grow, and would move the shower.
    protected override void OnLateUpdate() => Transform.Position = spot;

    /// <summary>
    /// Ends the flights, which Fly tags with this view.
    /// </summary>
    protected override void OnDisable() => Tween.KillAll(this);

    void Fly(Transform coin, Vector3 to)
    {
        var from = collectedPiggyCoinsArea.Transform.Position;
        coin.Position = from;
        // A flight ends at scale 0, so a coin that is used again would be invisible without this
        // reset.
        coin.LocalScale = Vector3.One;
        Tween
            .Sequence()
            .AppendInterval(Rng.Look.Range(0.03f, 0.1f))
            .Append(
                coin.MoveTo((from + to) / 2 + Vector3.UnitX * Rng.Look.Range(-Scatter, Scatter), CoinAnimationDuration).Ease(Ease.Linear)
            )
            .Append(coin.MoveTo(to, CoinAnimationDuration).Ease(Ease.Linear))
            .Append(coin.ScaleTo(PopScale, PopSeconds))
            .Append(coin.ScaleTo(0, PopSeconds))
            .Tag(this);
    }
}

sealed class FlyingPiggyCoin : View
{
    protected override Element Sketch() => Icon("currency/piggy-coin", 60);
}
