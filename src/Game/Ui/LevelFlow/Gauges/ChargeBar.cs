/*
 * Draws a gauge as a bar whose flash is worked out anew in each update. Setting Fill opens a short
 * window in which the bar flashes, while a charged bar flashes without needing one.
 */
namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>A horizontal gauge behind a round icon. It flashes while it fills, and faster when it is charged.</summary>
[Unused("gauges have the ChargeOrb")]
sealed class ChargeBar : ChargeFace
{
    const float FlashChargingDuration = 0.45f;
    const float FlashChargedDuration = 0.35f;
    const float FlashStrength = 0.5f;

    Bar bar = null!;
    Picture disc = null!;
    Picture icon = null!;
    double flashEnd;

    public override float Fill
    {
        get => bar.Value;
        set
        {
            bar.Value = value;
            // Each assignment renews the window, even if the value is the same.
            flashEnd = Time.RealNow + FlashChargingDuration;
        }
    }

    protected override Element Sketch() =>
        Row(Space(100), bar = Bar().Wide(280))
            .Gaps(0)
            .With(Emblem(124, disc = Icon("ui/round-blue").Cover(), icon = Icon("", 84).Free()).Pin(Anchor.Left));

    public override void Wear(ChargeSkin skin, int tier)
    {
        icon.Sprite = skin.SpriteAt(tier);
        disc.Sprite = $"ui/round-{skin.Colour}";
        bar.Colour = skin.Colour;
    }

    protected override void OnUpdate()
    {
        // Rises from 0 to 1 and falls back over two durations. When charged, 0.175 s into a cycle
        // gives a beat of 0.5 and a flash of 0.25.
        float beat = Mathf.PingPong((float)(Time.RealNow / (IsCharged ? FlashChargedDuration : FlashChargingDuration) % 2), 1);
        bar.Flash = IsCharged || Time.RealNow < flashEnd ? beat * FlashStrength : 0;
    }
}
