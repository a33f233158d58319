/*
 * Throws thousands of random calls and taps at the five screens, then checks that the interface
 * still works. Act makes one random move. Watch hooks into each created screen, records its steps
 * in lives and sometimes calls Act again from inside a step or throws. The seed fixes the
 * sequence, so a failing run can be repeated.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Screens;

public sealed class RandomUseTests : ScreenTest
{
    readonly Dictionary<UIScreenBase, string> lives = [];
    readonly List<Task> tasks = [];
    /// <summary>
    /// Each entry reads the counter of one opening, which must end at exactly 1: either opened or
    /// failed, never both.
    /// </summary>
    readonly List<Func<int>> answers = [];
    bool isMeddling = true;
    int depth;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Ten_thousand_openings_closings_and_taps_end_with_a_usable_interface(int seed)
    {
        Rng.Seed(seed);
        Ui.AddEventForAllElements(UIElementEvent.Created, Watch);
        for (int i = 0; i < 10_000; i++)
        {
            Act();
            // The upper bound is exclusive, so the product is 0, 1, 2 or 4. Zero comes up in five
            // of nine cases and lets moves pile up without a step between them.
            Step(Rng.Range(0, 3) * Rng.Range(0, 3));
        }
        isMeddling = false;
        foreach (var type in Types)
            Ui.CloseScreen(type);

        AssertUsable();
        Assert.All(tasks, task => Assert.True(task.IsCompletedSuccessfully));
        Assert.All(answers, count => Assert.Equal(1, count()));
        // Every screen must go through whole cycles of opening and closing. Only the last cycle may be incomplete.
        const string Life = "^created (opening opened closing closed )*(opening (opened (closing )?)?)?(destroyed )?$";
        Assert.All(lives.Values, life => Assert.Matches(Life, life));
        Assert.Contains(lives.Values, life => life.EndsWith("opening destroyed ", StringComparison.Ordinal));
        Assert.All(TakeErrors(), error => Assert.Contains("on purpose", error));
    }

    void Watch(UIScreenBase element) =>
        ((Probe)element).OnStep = step =>
        {
            if (step is not ("tap" or "updated"))
                lives[element] = $"{lives.GetValueOrDefault(element)}{step} ";
            // && binds tighter than ||: a tap always meddles, other steps in about 15% of cases.
            // The depth limit ends the recursion.
            if (!isMeddling || depth > 3 || step != "tap" && Rng.Unit() > 0.15f)
                return;
            depth++;
            Act();
            depth--;
            // Thrown only after depth is restored, so the count stays balanced.
            if (Rng.Unit() < 0.2f)
                throw new InvalidOperationException("on purpose");
        };

    void Act()
    {
        var type = Types[Rng.Range(0, Types.Length)];
        bool skip = Rng.Unit() < 0.2f;
        switch (Rng.Range(0, 100))
        {
            case < 20:
                tasks.Add(Ui.Open(type, new Wish(), skip));
                break;
            case < 40:
                int count = 0;
                answers.Add(() => count);
                tasks.Add(Ui.OpenScreenAsync(type, App.Token, new Wish { OnOpened = () => count++, OnFailedToShow = () => count++ }, skip));
                break;
            case < 80:
                Ui.CloseScreen(type, skip);
                break;
            case < 82 when Ui.TryGetScreen(type, out var screen):
                screen.Object.Destroy();
                break;
            default:
                var at = Middle + Rng.InCircle() * 300;
                InputQueue.Press(at);
                InputQueue.Release(at);
                break;
        }
    }
}
