/*
 * Records in a diary which hooks run on Witness components, and in which order, across copying,
 * frames, switching on and off, and destruction. Watch attaches a witness to an object and links
 * it to the diary, and the At table lets a test run its own code inside a hook. The tests then
 * step the engine or switch objects and compare the notes.
 */
namespace Tumbrix.Engine.Tests.Scenes;

public sealed class HookTests : EngineTest
{
    readonly List<string> diary = [];

    [Fact]
    public void A_copy_is_announced_then_created_and_enabled_but_a_sleeping_one_is_only_announced()
    {
        Scene.Made += component => diary.Add($"{component.Object.Name}.Made");
        var template = new Template<Witness>("Root", root =>
        {
            Watch(root.Child("Child"));
            Watch(root.Child("Sleeper")).Object.IsActive = false;
            return Watch(root);
        });

        Assert.False(template.Original.Object.IsActiveInTree);
        // The original sleeps, so building it has noted nothing, not even Made.
        AssertDiary("");
        var copy = template.Copy();
        AssertDiary("Root.Made Child.Made Sleeper.Made Root.Create Child.Create Root.Enable Child.Enable");
        copy.Object.Destroy();
        AssertDiary("Root.Disable Child.Disable Root.Destroy Child.Destroy");
        Assert.False(copy.IsAlive());
    }

    [Fact]
    public void A_frame_runs_its_phases_in_order()
    {
        Watch(new("A"));
        Step();
        diary.Clear();
        // Started first but noted last: the phase decides, not the order of starting.
        App.Start(NoteAfter(Wait.EndOfFrame, "End"));
        Await().Forget();
        App.Start(NoteAfter(Wait.Frame, "Routine"));
        Tween.After(0, () => diary.Add("Tween"));

        Step();

        AssertDiary("A.Fixed A.Update Routine Awaited Tween A.Late End");

        IEnumerator<Wait> NoteAfter(Wait wait, string note)
        {
            yield return wait;
            diary.Add(note);
        }
        async Task Await()
        {
            await Wait.Frame;
            diary.Add("Awaited");
        }
    }

    [Fact]
    public void Updates_follow_the_order_of_switching_on_and_newcomers_wait_a_frame()
    {
        var (a, b) = (Watch(new("A")), Watch(new("B")));
        Step();
        a.IsEnabled = false;
        // Switched on during the first frame, A waits for the second and then runs after B, since
        // its place counts from the latest switching on.
        b.At["Update"] = () => a.IsEnabled = true;
        diary.Clear();

        Step(2);

        Assert.Equal(["B.Update", "B.Update", "A.Update"], diary.Where(note => note.EndsWith("Update", StringComparison.Ordinal)));
        Assert.DoesNotContain("A.Start", diary);
    }

    [Fact]
    public void A_hook_may_throw_or_destroy_its_neighbour()
    {
        var a = Watch(new("A"));
        var b = Watch(new("B"));
        var c = Watch(new("C"));
        a.At["Update"] = () => throw new InvalidOperationException("oops");
        b.At["Update"] = c.Object.Destroy;
        diary.Clear();

        Step();

        // A still gets its late update after throwing. C started with the others but is destroyed
        // before its turn, so it has neither an update nor a late one.
        AssertDiary("A.Start B.Start C.Start A.Update B.Update C.Disable C.Destroy A.Late B.Late");
        Assert.Contains("OnUpdate of Witness on A", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void An_object_that_switches_itself_off_in_on_create_is_never_enabled()
    {
        var root = new SceneObject("Root", isActive: false);
        Watch(root).At["Create"] = () => root.IsActive = false;
        Watch(root.Child("Child"));

        root.IsActive = true;
        AssertDiary("Root.Create");
        // Create does not run a second time, so nothing switches the root off again and the child
        // gets its turn.
        root.IsActive = true;
        AssertDiary("Child.Create Root.Enable Child.Enable");
    }

    Witness Watch(SceneObject target) => target.Add<Witness>(witness => witness.Diary = diary);

    void AssertDiary(string expected)
    {
        Assert.Equal(expected, string.Join(' ', diary));
        // Each check thus covers only what was noted since the one before.
        diary.Clear();
    }
}
