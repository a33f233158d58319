/*
 * Runs a card through random pictures and plates before its own perk appears. AnimateReroll stores
 * the finish callback and starts the Roll routine; FastForwardReroll ends the roll, whether Roll
 * reaches its last step or a caller cuts it short. The stored callback doubles as the rolling
 * flag, so a second finish does nothing.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>A card that runs through other perks before it shows its own.</summary>
public class PerkChooseButton : PerkButton
{
    const int RerollSpriteSwitchCount = 5;
    const float StepSeconds = 0.1f;

    /// <summary>
    /// Six of the ten entries are common, three uncommon and one rare, which sets how often each
    /// plate flashes by.
    /// </summary>
    static readonly PerkRarity[] RollingRarities =
    [
        .. Enumerable.Repeat(PerkRarity.Common, 6),
        .. Enumerable.Repeat(PerkRarity.Uncommon, 3),
        PerkRarity.Rare,
    ];

    [Inject]
    readonly AudioManager audioManager = null!;

    Routine? rollingRoutine;
    Action? onRerollFinish;

    public bool IsRolling => onRerollFinish is not null;

    internal void AnimateReroll(int extraRolls, Action onFinish)
    {
        onRerollFinish = onFinish;
        SetState(RewardButtonState.Pending, newPrice: null);
        ShowBlank();
        Stop(rollingRoutine);
        // With extraRolls 2 the roll takes 5 + 2 = 7 steps of 0.1 s, about 0.7 s.
        rollingRoutine = Start(Roll(RerollSpriteSwitchCount + extraRolls));
    }

    internal void FastForwardReroll()
    {
        if (onRerollFinish is not { } finish)
            return;
        Stop(rollingRoutine);
        // Cleared before finish runs, so that IsRolling is already false inside the callback.
        onRerollFinish = null;
        Show(PerkData);
        Picture.Bump();
        audioManager.PlaySound(PerkData.Rarity == PerkRarity.Rare ? "PerkRevealRare" : "PerkReveal");
        finish();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        onRerollFinish = null;
    }

    static T AnyOf<T>(IReadOnlyList<T> things) => things[Rng.Look.Range(0, things.Count)];

    IEnumerator<Wait> Roll(int steps)
    {
        for (int step = 0; step < steps; step++)
        {
            Picture.Show(AnyOf(PerksUIDatabase.PerksUIData).SpriteName, PerksUIDatabase.LookOf(AnyOf(RollingRarities)).Plate);
            audioManager.PlaySound("Tick");
            yield return Wait.Seconds(StepSeconds);
        }
        FastForwardReroll();
    }
}
