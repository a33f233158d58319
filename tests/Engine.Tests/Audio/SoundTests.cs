/*
 * Checks how long voices sound, what replaces a clip that cannot be read, and where a track
 * resumes. The tests step the engine frame by frame and measure in real time, since game time may
 * stand still. Content.Root is shared by the whole process, so a test that points it at a
 * temporary folder relies on Dispose to put it back.
 */
using System.IO;

namespace Tumbrix.Engine.Tests.Audio;

public sealed class SoundTests : EngineTest
{
    readonly string root = Content.Root;

    public override void Dispose()
    {
        // Only a root that a test has moved may be deleted; otherwise this would wipe the real
        // content folder.
        if (Content.Root != root)
            Directory.Delete(Content.Root, recursive: true);
        Content.Root = root;
        base.Dispose();
    }

    static float SecondsUntilSilent(Voice voice)
    {
        double start = Time.RealNow;
        // The limit of 200 seconds turns a voice that never ends into a failed comparison instead
        // of a hang.
        while (voice.IsPlaying && Time.RealNow < start + 200)
            Step();
        return (float)(Time.RealNow - start);
    }

    [Theory]
    [InlineData("Explosion", 1, false)]
    [InlineData("Explosion", 0.5f, true)]
    [InlineData("TXTrack1", 2, true)]
    public void A_voice_lasts_as_its_clip_and_pitch_say_in_real_time_with_or_without_a_card(string clip, float pitch, bool card)
    {
        if (card)
            Sound.OpenCard();
        Time.Scale = 0;
        var voice = Sound.Play(clip, pitch: pitch);
        var loop = Sound.Play(clip, loop: true);
        voice.IsPaused = true;
        // Ten seconds of pause must not use up the voice, whose time is measured only from here
        // on.
        Step(600);
        voice.IsPaused = false;

        Assert.Equal(Sound.LengthOf(clip) / pitch, SecondsUntilSilent(voice), 0.04);
        Assert.Equal([loop], Sound.Voices);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    [InlineData(200)]
    public void A_missing_or_damaged_clip_is_logged_once_and_beeps(int? bytesLeft)
    {
        // This has to be read before the root moves, because Content looks below the current root.
        byte[] whole = Content.ReadBytes("Sounds/Explosion.ogg")!;
        Content.Root = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Content.FullPath("Sounds"));
        // Null writes no file, so the clip is missing rather than empty or cut short.
        if (bytesLeft is { } count)
            File.WriteAllBytes(Content.FullPath("Sounds/Broken.ogg"), whole[..count]);
        Sound.Play("Broken");

        Assert.InRange(SecondsUntilSilent(Sound.Play("Broken")), 0.1f, 0.3f);
        Assert.Contains(new SoundClip("Broken").Decode(), sample => sample != 0);
        Assert.Contains("Sounds/Broken.ogg", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_stopped_track_goes_on_where_it_was()
    {
        Sound.OpenCard();
        SoundClip track = new("TXTrack1");
        SoundChannel stopped = new(track, isLooping: true);
        long piece = stopped.Position;
        stopped.Dispose();
        using SoundChannel next = new(track, isLooping: true);

        Assert.True(piece > 0);
        // Opening a channel already reads one piece, so the second channel stands at two only if
        // the track kept its place.
        Assert.Equal(2 * piece, next.Position);
    }
}
