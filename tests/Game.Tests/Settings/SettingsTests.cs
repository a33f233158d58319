/*
 * Operates the settings popup through the driver and checks three things: what the screen shows at
 * once, what the saved records hold, and what is still there after a restart. Tests that need
 * another setup change the config, platform or haptics device first and then restart or reopen the
 * popup, so that it is built with the change.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Popups;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Leagues;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Settings;

public sealed class SettingsTests : MenuTest
{
    /// <summary>
    /// Spaces at the ends, tags, the invisible direction mark and a stray bracket are dropped.
    /// Nineteen characters are cut to fifteen, without a space at the end. A blank name becomes
    /// "Player", and the escape character, unlike a line break, gives up the edit.
    /// </summary>
    [Theory]
    [InlineData(" Ada \n", "Ada")]
    [InlineData("<b>Ada</b>\u202e<\n", "Ada")]
    [InlineData("Ada Ada Ada Ada Ada\n", "Ada Ada Ada Ada")]
    [InlineData("  \n", "Player")]
    [InlineData("Ada\u001b", "Bob")]
    public void A_typed_nickname_replaces_the_old_one_cleaned_and_is_kept(string typed, string kept)
    {
        // An old name other than the default tells "edit given up" from "blank name replaced".
        Game.Get<LeagueManager>().SetPlayerNickName("Bob");
        Driver.Tap("SettingsButton");
        Driver.Tap("NicknameField");
        Driver.Type(typed);
        Driver.Step(2);
        Assert.Equal(kept, Driver.Expect("NicknameField").Get<TextField>()!.Value);

        Assert.Equal(kept, Game.Restart().Record<ChampionLeagueData>().PlayerProfile.Nickname);
    }

    [Fact]
    public void A_chosen_language_holds_at_once_and_after_a_restart()
    {
        Driver.Tap("SettingsButton");
        Driver.Tap("LanguageButton");
        // Fetched before the language changes, so the caption must follow on the same button and
        // not just on a newly built one.
        var button = Driver.Expect("LanguageButton").Get<Button>()!;
        Driver.Tap("Deutsch");
        Assert.Equal(("DE", "Deutsch", true), (Localization.Language, button.Caption.Text, Driver.Expect("LanguageRim").IsActive));

        // This tap lies outside the nested popup and may close only that one; the settings beneath
        // must stay open.
        Driver.TapAt(new(540, 100));
        Driver.Gone("LanguageNestedPopup");
        Driver.Wait(0.2f);
        Driver.Gone("LanguageRim");
        Assert.True(Ui.IsVisible<SettingsPopup>());

        Game.Restart();
        Assert.Equal("DE", Localization.Language);
    }

    [Theory]
    [InlineData("MusicSlider", SettingsType.Music, SettingsType.Sound)]
    [InlineData("SoundSlider", SettingsType.Sound, SettingsType.Music)]
    public void A_volume_is_kept(string slider, SettingsType moved, SettingsType other)
    {
        Driver.Tap("SettingsButton");
        // A tap on the slider itself lands near its middle, hence the 0.5 with some tolerance. The
        // other volume must keep its full 1.
        Driver.Tap(slider);
        Game.Restart();
        Driver.Tap("SettingsButton");

        Assert.Equal(0.5f, Game.Record<SettingsFloatData>().Get(moved), 0.02f);
        Assert.Equal(1, Game.Record<SettingsFloatData>().Get(other));
        Assert.Equal(0.5f, Driver.Expect(slider).Get<Slider>()!.Value, 0.02f);
    }

    [Fact]
    public void Vibration_is_offered_only_with_a_motor_and_opening_stirs_nothing()
    {
        Driver.Tap("SettingsButton");
        Driver.Expect("MusicSlider");
        Assert.False(Driver.Sees("VibrationToggle"));
        // The popup is closed and opened anew because the motor is attached in between.
        Ui.Close<SettingsPopup>(skipTransition: true);

        var motor = new Motor();
        Game.Get<HapticsController>().Device = motor;
        Ui.OpenSync<SettingsPopup>();
        Driver.Tap("VibrationToggle");

        // Vibration was on, so the tap turned it off. Neither the opening nor the tap may have
        // caused a pulse.
        Assert.Equal(0, motor.Pulses);
        Assert.False(Game.Get<HapticsController>().HapticsEnabled);
        Assert.False(Game.Restart().Record<SettingsData>().Get(SettingsType.Vibration));
    }

    /// <summary>
    /// The two scores lie on either side of the limit: 99,999 is still written out, and 100,000 is
    /// divided by a thousand and shown with two decimals.
    /// </summary>
    [Theory]
    [InlineData(99_999, "99,999")]
    [InlineData(100_000, "100.00k")]
    public void A_great_score_is_shortened(long score, string shown)
    {
        Game.Get<StatManager>().SetStat(StatType.ScoreRecord, score);
        Driver.Tap("SettingsButton");

        Assert.Equal(shown, Driver.Expect("StatScore").Get<Label>()!.Text);
    }

    [Fact]
    public void The_best_score_follows_the_language_at_once()
    {
        Game.Get<StatManager>().SetStat(StatType.ScoreRecord, 12_840);
        Game.Record<LevelData>().Level = 2;
        // The level was written straight into the record, so it must be saved by hand or the
        // restart would lose it.
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Restart();
        Driver.Tap("SettingsButton");
        Driver.Tap("LanguageButton");
        Driver.Tap("Deutsch");

        // Grouped is called after the switch, so the expected text is in the new language's form.
        Assert.Equal(Localization.Grouped(12_840), Driver.Expect("StatScore").Get<Label>()!.Text);
        Driver.Expect($"Rekord: {Localization.Grouped(12_840)}");
    }

    [Fact]
    public void Settings_that_were_opened_offline_offer_the_sign_in_once_the_connection_is_back()
    {
        CuttableLine line = null!;
        // The line is created only when the restart calls this function; before that the variable
        // is null.
        Game.ChangePlatform = platform => platform with { Backend = line = new(platform.Backend) };
        Game.Restart();
        line.IsReachable = false;
        Driver.Tap("SettingsButton");
        Driver.Expect("MusicSlider");
        Assert.False(Driver.Sees("SIGN_IN"));

        // The popup stays open from here on, so the button has to appear without a new opening.
        line.IsReachable = true;

        Driver.Expect("SIGN_IN");
    }

    [Fact]
    public void The_statistics_wear_their_badge_until_they_have_been_seen()
    {
        Game.Get<StatManager>().SetStat(StatType.TotalBoostersUsed, 7);
        Driver.Tap("SettingsButton");
        Driver.Expect("StatBadge");
        Driver.Tap("StatButton");
        Driver.Expect("Boosters used");
        Driver.Expect("Best Piggy Race place");

        // The badge has to stay away in the next run too, so having seen the statistics must have
        // been saved.
        Game.Restart();
        Driver.Tap("SettingsButton");
        Driver.Expect("StatButton");
        Assert.False(Driver.Sees("StatBadge"));
    }

    [Fact]
    public void Pulled_down_it_closes_and_comes_back_in_its_place()
    {
        Driver.Tap("SettingsButton");
        var place = Driver.Expect("MusicSlider").Box.WorldCenter;
        // The slider's place was noted before this pull. A popup that kept its dragged offset
        // would come back somewhere else.
        Driver.Drag(new(540, 420), new(540, 700));
        Driver.Gone("SettingsPopup");

        Driver.Tap("SettingsButton");
        Assert.Equal(0, Vector3.Distance(place, Driver.Expect("MusicSlider").Box.WorldCenter), 0.05f);
    }

    [Fact]
    public void The_whole_id_is_copied()
    {
        Driver.Tap("SettingsButton");
        Driver.Tap("CopyIDButton");

        Driver.Expect("Copied!");
        Assert.Equal(Game.Get<NakamaServer>().UserId, App.Clipboard);
        // Equality alone would also hold for two empty or shortened ids.
        Assert.True(App.Clipboard.Length > 16);
    }

    [Fact]
    public void Without_the_server_there_is_no_id()
    {
        Game.With<ServerConfig>(config => config.ServerFeatureEnabled = false).Restart();
        Driver.Tap("SettingsButton");
        Driver.Expect("MusicSlider");

        Assert.False(Driver.Sees("CopyIDButton"));
    }

    /// <summary>
    /// Counts each call that plays something, whatever its kind. Warming up and stopping are not
    /// counted, so zero pulses means that nothing was played.
    /// </summary>
    sealed class Motor : IHapticsDevice
    {
        public int Pulses { get; private set; }
        public bool PlaysShapes => true;

        public void WarmUp() { }

        public void PlayPreset(HapticPreset preset) => Pulses++;

        public void PlayEmphasis(float amplitude, float frequency, HapticPreset fallback) => Pulses++;

        public void PlayConstant(float amplitude, float frequency, float seconds, HapticPreset fallback) => Pulses++;

        public void PlayClip(string name) => Pulses++;

        public void Stop() { }
    }
}
