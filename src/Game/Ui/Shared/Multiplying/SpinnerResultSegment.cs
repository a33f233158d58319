namespace Tumbrix.Ui.Shared.Multiplying;

/// <summary>A section of the arrow's path, and its multiplier. Both ends belong to the section.</summary>
readonly record struct SpinnerResultSegment(float Min, float Max, float Multiplier)
{
    /// <summary>The arrow's largest distance from the middle.</summary>
    public const float Reach = 250;

    const float MultiplierOutside = 2;

    /// <summary>Makes segments of equal width. The values 1, 2 and 3 give the segments 1, 2, 3, 2, 1.</summary>
    public static SpinnerResultSegment[] Mirrored(IReadOnlyList<float> values)
    {
        int count = Math.Max(0, 2 * values.Count - 1);
        return
        [
            .. Enumerable.Range(0, count).Select(i => new SpinnerResultSegment(Edge(i), Edge(i + 1), values[Math.Min(i, count - 1 - i)])),
        ];

        float Edge(int index) => 2 * Reach * index / count - Reach;
    }

    /// <summary>Returns the segment at the position. Outside all segments, the index is -1.</summary>
    public static (int Index, float Multiplier) At(SpinnerResultSegment[] segments, float position)
    {
        int index = Array.FindIndex(segments, segment => position >= segment.Min && position <= segment.Max);
        return (index, index < 0 ? MultiplierOutside : segments[index].Multiplier);
    }
}
