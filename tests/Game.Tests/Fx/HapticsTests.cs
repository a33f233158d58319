/*
 * Checks what the haptics controller sends to a device, with the test class itself as that device.
 * Connect plugs it in, the device methods note each call in felt, and the tests compare that list
 * with what they expect. The last test goes through real popups and buttons, to show that a tap
 * ticks without any code of the screen asking for it.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Game.Tests.Fx;

public sealed class HapticsTests : GameTest, IHapticsDevice
{
    /// <summary>
    /// Presets are noted as themselves, and shapes, clips and stops as text, which is why the list
    /// holds objects.
    /// </summary>
    readonly List<object> felt = [];

    public HapticsTests() => Game.Start();

    public bool PlaysShapes { get; private set; }

    /// <summary>
    /// Where shapes can't be played, the preset arrives through PlayPreset, so the controller has
    /// read PlaysShapes and chosen the fallback itself. An action without a fallback is then not
    /// felt, and SingleOrDefault gives null for the empty list.
    /// </summary>
    [Theory]
    [InlineData(true, HapticsActions.BallSplit, "tick")]
    [InlineData(true, HapticsActions.HitCannon, "hum")]
    [InlineData(true, HapticsActions.None, null)]
    [InlineData(false, HapticsActions.BallSplit, HapticPreset.MediumImpact)]
    [InlineData(false, HapticsActions.ProjectileHitBall, null)]
    public void An_action_plays_its_shape_or_its_fallback(bool playsShapes, HapticsActions action, object? expected)
    {
        Connect(playsShapes).PlayAction(action);
        Assert.Equal(expected, felt.SingleOrDefault());
    }

    [Fact]
    public void Nothing_is_felt_with_the_setting_off()
    {
        var haptics = Connect(playsShapes: true);
        haptics.HapticsEnabled = false;
        haptics.PlayButtonPress();
        haptics.PlayDeny();
        haptics.PlayCurve(haptics.FailureCurve);
        Assert.Empty(felt);
    }

    [Fact]
    public void A_curve_is_sampled_each_frame_of_real_time_until_it_ends_or_is_stopped()
    {
        var haptics = Connect(playsShapes: true);
        // Game time stands still, so the curve can only go on by real time. It must also end by
        // itself: about 36 pulses come, however much of the two seconds is left.
        Time.Scale = 0;
        haptics.PlayCurve(haptics.FailureCurve);
        Driver.Wait(2);
        Assert.InRange(felt.Count, 35, 37);

        felt.Clear();
        haptics.PlayCurve(haptics.FailureCurve);
        haptics.Stop();
        Driver.Wait(1);
        // The first pulse comes at once with the call, before any frame has passed, and none
        // follows the stop.
        Assert.Equal(["hum", "stop"], felt);
    }

    [Theory]
    [InlineData(HapticsSequenceType.InOrder)]
    [InlineData(HapticsSequenceType.RandomlyWithoutRepeatingTheSameHapticTwice)]
    public void A_sequence_plays_all_of_its_list_and_none_twice_in_a_row(HapticsSequenceType type)
    {
        Connect(playsShapes: true);
        var sequence = new SceneObject("Sequence").Add<HapticsSequence>(it =>
        {
            it.SequenceType = type;
            it.AlternativeHaptics = [new HapticClip("a"), new HapticClip("b"), new HapticClip("c")];
        });
        // Forty draws from three clips make it all but certain that the random order also reaches
        // each of them.
        for (var i = 0; i < 40; i++)
            sequence.PlayNextHaptic();

        Assert.Equal(3, felt.Distinct().Count());
        // Pairs each clip with its successor, so a repeated one would show as an equal pair.
        Assert.DoesNotContain(felt.Zip(felt.Skip(1)), pair => pair.First.Equals(pair.Second));
    }

    [Fact]
    public void A_button_ticks_once_without_being_asked()
    {
        Game.Get<HapticsController>().Device = this;
        Ui.OpenSync<SettingsPopup>();
        Array.ForEach(["CopyIDButton", "UserEditButton", "Avatar1"], button => FeelOneTick(() => Driver.Tap(button)));
        ClosePopups();

        var cannon = ItemEntry.Find(Game.Get<ItemsManager>(), ItemType.Weapon, id: 0)!;
        Ui.OpenSync<StorePanel>(new ItemStorePanelProperties(NavBarTabType.Items, cannon.Config, selectedItemSkinId: null));
        Driver.Wait(1);
        FeelOneTick(() => Driver.Tap("TierUpgradeTab"));
        // This is the Escape character, so closing by key has to tick just like a tap.
        FeelOneTick(() => InputQueue.Type('\u001b'));
        ClosePopups();

        Ui.OpenSync<TournamentIntro>();
        FeelOneTick(() => Driver.Tap("TOURNAMENT_START"));
    }

    void IHapticsDevice.WarmUp() { }

    void IHapticsDevice.PlayPreset(HapticPreset preset) => felt.Add(preset);

    /// <summary>
    /// Strength and length are not recorded, so tests can tell a tick from a hum but not a strong
    /// one from a weak one.
    /// </summary>
    void IHapticsDevice.PlayEmphasis(float amplitude, float frequency, HapticPreset fallback) => felt.Add("tick");

    void IHapticsDevice.PlayConstant(float amplitude, float frequency, float seconds, HapticPreset fallback) => felt.Add("hum");

    void IHapticsDevice.PlayClip(string name) => felt.Add(name);

    void IHapticsDevice.Stop() => felt.Add("stop");

    void FeelOneTick(Action tap)
    {
        felt.Clear();
        tap();
        Driver.Wait(0.5f);
        // Stops are passed over, as they can't be felt. Single fails both on silence and on a
        // second pulse within the half second.
        Assert.Equal("tick", Assert.Single(felt, pulse => !"stop".Equals(pulse)));
    }

    HapticsController Connect(bool playsShapes)
    {
        var haptics = Game.Get<HapticsController>();
        PlaysShapes = playsShapes;
        // The device and its abilities are in place before Init, so whatever Init does with a
        // device it does with this one.
        haptics.Device = this;
        haptics.Init();
        return haptics;
    }
}
