/*
 * Checks how the audio manager limits, varies and silences sounds, by comparing what each call
 * returns with the list of live voices. The constructor initialises a new manager for every test,
 * and sounds are refused until they are turned on. Limits come from the clip's database row, and
 * the tests step the app to move the clock past them.
 */
namespace Tumbrix.Game.Tests.Sounds;

public sealed class AudioManagerTests : EngineTest
{
    readonly AudioManager audioManager = new();

    public AudioManagerTests() => audioManager.Init();

    [Fact]
    public void A_clip_is_paced_and_capped_and_a_stopped_copy_makes_room()
    {
        var row = ContentData.Load<AudioDatabase>().GetAudioData("Coin")!;
        Assert.Equal(AudioManager.NoSound, audioManager.PlaySound("Coin"));
        audioManager.TurnOnSounds();

        // Two rounds more than the cap allows. The copies are looped so that none ends by itself,
        // and the last two rounds must add no voice.
        for (int i = 0; i < row.MaxCount + 2; i++)
        {
            audioManager.PlaySound("Coin", looped: true);
            // Asked in the same frame as the call above, so less than TimeBetween has passed.
            Assert.Equal(AudioManager.NoSound, audioManager.PlaySound("Coin"));
            App.Step(row.TimeBetween + 0.01f);
        }
        Assert.Equal(row.MaxCount, Sound.Voices.Count());

        audioManager.StopSound("Coin");
        Assert.NotEqual(AudioManager.NoSound, audioManager.PlaySound("Coin"));
        Assert.Equal(AudioManager.NoSound, audioManager.PlaySound("Nonsense"));
        Assert.Contains("not found in database: Nonsense", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_higher_pitch_frees_no_place_early()
    {
        var row = ContentData.Load<AudioDatabase>().GetAudioData("Coin")!;
        var length = Sound.LengthOf("Coin");
        audioManager.TurnOnSounds();
        audioManager.PlaySound("Coin", pitch: 2);
        for (int i = 1; i < row.MaxCount; i++)
        {
            App.Step(row.TimeBetween + 0.001f);
            audioManager.PlaySound("Coin", looped: true);
        }

        // Steps to 95% of the clip's length at normal pitch. At pitch 2 the clip has run out at
        // about half of it, yet its place still counts as taken.
        App.Step(length * 0.95f - (float)Time.RealNow);
        Assert.Equal(AudioManager.NoSound, audioManager.PlaySound("Coin"));
        App.Step(length * 0.1f);
        Assert.NotEqual(AudioManager.NoSound, audioManager.PlaySound("Coin"));
    }

    [Fact]
    public void One_track_plays_at_a_time_and_comes_back_after_muting()
    {
        audioManager.TurnOnMusic();
        audioManager.PlayMusic("TXTrack1");
        audioManager.PlayMusic("TXTrack2");
        audioManager.StopAllSounds();
        Assert.Single(Sound.Voices);

        audioManager.TurnOffMusic();
        Assert.Empty(Sound.Voices);
        audioManager.TurnOnMusic(playLastMusic: true);
        Assert.Equal("TXTrack2", Assert.Single(Sound.Voices).Clip);
    }

    [Fact]
    public void What_is_heard_many_times_a_second_varies_its_pitch_within_its_row()
    {
        float spread = ContentData.Load<AudioDatabase>().GetAudioData("BallHit")!.PitchSpread;
        audioManager.TurnOnSounds();
        List<float> pitches = [];
        for (int i = 0; i < 20; i++)
        {
            App.Step(0.2f);
            audioManager.PlaySound("BallHit", pitch: 2);
            pitches.Add(Sound.Voices.Last().Pitch);
        }

        // The spread scales with the pitch asked for. With a spread of 0.1, pitch 2 may come out
        // between 1.8 and 2.2, and twenty hits must cover at least half of that range.
        Assert.InRange(pitches.Max() - pitches.Min(), 2 * spread, 4 * spread);
        Assert.All(pitches, pitch => Assert.InRange(pitch, 2 - 2 * spread, 2 + 2 * spread));
    }
}
