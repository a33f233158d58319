/*
 * Shows how near the lowest row is to the ground by the colour and pace of a hazard line and by
 * arrows under that row's blocks. Over builds the object with its pictures, and from then on Blink
 * redraws everything once on enabling and once in each late update. Blink asks the row manager for
 * the lowest row anew each time, so the alarm keeps no copy of the rows' state and calms down when
 * they are pushed up or gone.
 */
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Modes.Blocks.Looks;

/// <summary>A striped line that no block may pass, and arrows under the lowest row. Both move faster as that row comes down.</summary>
sealed class BlocksAlarm : Component
{
    /// <summary>Just under the blocks of a row that is one step above the ground.</summary>
    const float LineHeight = BlockPlacer.StepHeight + BlockPlacer.BottomOffset - 0.14f;
    const float CalmStep = 5;
    const float ArrowsFromStep = 4.5f;
    static readonly Color Calm = Color.Yellow.WithAlpha(0.35f);
    static readonly Color Alarmed = Color.Hex(0xFF2038);

    BlockRowManager rows = null!;
    Image line = null!;
    Image[] arrows = [];
    float phase;

    public static BlocksAlarm Over(BlockRowManager rows)
    {
        var root = new SceneObject("BlocksAlarm");
        root.Add<CanvasGroup>().FadeTo(1, Motions.ArriveSeconds).From(0);
        return root.Add<BlocksAlarm>(alarm =>
        {
            alarm.rows = rows;
            alarm.line = Picture(root.Child("Line", y: LineHeight), "block/hazard");
            alarm.line.Mode = ImageMode.Tiled;
            alarm.line.Area = new Vector2(12, 0.2f);
            alarm.arrows = [.. Enumerable.Range(0, BlockPlacer.Columns).Select(_ => Picture(root.Child("Arrow"), "block/alarm"))];
        });
    }

    protected override void OnEnable() => Blink();

    protected override void OnLateUpdate() => Blink();

    static Image Picture(SceneObject at, string sprite) => at.Paint(sprite, SortingLayers.ExtraCannon, short.MinValue + 1);

    void Blink()
    {
        var lowest = rows.GetFirstRow();
        var step = lowest?.CurrentYStep ?? CalmStep;
        // Danger is 0 at step 5 and 1 at step 1. At step 3 it is 0.5, and since the colours below
        // use twice the danger, the line is fully red by then.
        var danger = Mathf.InverseLerp(CalmStep, 1, step);
        // Adding up the phase lets the pace change without a jump in the stripes or arrows.
        phase += Time.Delta * Mathf.Lerp(0.6f, 3, danger);
        var beat = Mathf.PingPong(2 * phase, 1);
        line.Color = Color.Lerp(Calm, Alarmed, 2 * danger).WithAlpha(Mathf.Lerp(Calm.A, 1 - 0.35f * beat, 2 * danger));
        line.TileOffset = new(phase % 1, 0);
        // Without a row the step is CalmStep, which is not below 4.5, so lowest is not null
        // wherever marked is above 0.
        var marked = step is > 0.5f and < ArrowsFromStep ? lowest!.Blocks.Count : 0;
        for (var i = 0; i < arrows.Length; i++)
        {
            arrows[i].IsEnabled = i < marked;
            if (i < marked)
                arrows[i].Transform.Position = new(
                    lowest!.Blocks[i].Transform.Position.X,
                    lowest.Transform.Position.Y + 0.1f - 0.22f * beat,
                    0
                );
        }
    }
}
