namespace Tumbrix.Game.Tests.Sounds;

public sealed class AudioManagerTests : EngineTest
{
    readonly AudioManager audioManager = new();

    public AudioManagerTests() => audioManager.Init();

    [Fact]
    public void AClipIsPacedAndCapped_AndAStoppedCopyMakesRoom()
    {
        var row = ContentData.Load<AudioDatabase>().GetAudioData("Coin")!;
        Assert.Equal(AudioManager.NoSound, audioManager.PlaySound("Coin"));
        audioManager.TurnOnSounds();

        for (int i = 0; i < row.MaxCount + 2; i++)
        {
            audioManager.PlaySound("Coin", looped: true);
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
    public void AHigherPitchFreesNoPlaceEarly()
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

        App.Step(length * 0.95f - (float)Time.RealNow);
        Assert.Equal(AudioManager.NoSound, audioManager.PlaySound("Coin"));
        App.Step(length * 0.1f);
        Assert.NotEqual(AudioManager.NoSound, audioManager.PlaySound("Coin"));
    }

    [Fact]
    public void OneTrackPlaysAtATime_AndComesBackAfterMuting()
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
    public void WhatIsHeardManyTimesASecondVariesItsPitch_WithinItsRow()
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

        Assert.InRange(pitches.Max() - pitches.Min(), 2 * spread, 4 * spread);
        Assert.All(pitches, pitch => Assert.InRange(pitch, 2 - 2 * spread, 2 + 2 * spread));
    }
}
