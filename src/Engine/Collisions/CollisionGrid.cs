namespace Tumbrix.Engine.Collisions;

/// <summary>
/// Finds colliders that are close to each other. For each column and row of a grid, bit sets say which colliders begin at or before it and
/// which end at or after it. The neighbours of a box are the colliders that are in four of these sets, one for each side of the box.
/// </summary>
sealed class CollisionGrid
{
    const int Bands = 64;
    const float BandsPerUnit = 2;

    // Where each group of sets begins.
    const int Left = 0;
    const int Bottom = Bands;
    const int Right = 2 * Bands;
    const int Top = 3 * Bands;
    const int Partners = 4 * Bands;
    const int Layers = Partners + Physics.LayerCount;
    const int SetCount = Layers + Physics.LayerCount;

    ulong[] sets = [];
    (int Left, int Bottom, int Right, int Top, int Layer)[] places = [];
    int words;

    /// <summary>Adds the pairs of colliders whose layers can collide and whose boxes share a cell, in the order of the colliders.</summary>
    public void FindPairs(ReadOnlySpan<Collider> colliders, List<(int First, int Second)> into)
    {
        Fill(colliders);
        for (int first = 0; first < colliders.Length; first++)
        {
            var place = places[first];
            int partners = (Partners + place.Layer) * words;
            for (int word = first / 64; word < words; word++)
            {
                ulong near = sets[partners + word] & (word == first / 64 ? ~1UL << first : ~0UL);
                if (near == 0)
                    continue;
                near &= sets[(Left + place.Right) * words + word] & sets[(Right + place.Left) * words + word];
                near &= sets[(Bottom + place.Top) * words + word] & sets[(Top + place.Bottom) * words + word];
                for (; near != 0; near &= near - 1)
                    into.Add((first, word * 64 + BitOperations.TrailingZeroCount(near)));
            }
        }
    }

    static int BandOf(float coordinate) => Math.Clamp((int)(coordinate * BandsPerUnit + Bands / 2), 0, Bands - 1);

    void Fill(ReadOnlySpan<Collider> colliders)
    {
        words = colliders.Length / 64 + 1;
        if (sets.Length < SetCount * words)
        {
            sets = new ulong[SetCount * words];
            places = new (int, int, int, int, int)[64 * words];
        }
        Array.Clear(sets, 0, SetCount * words);

        for (int i = 0; i < colliders.Length; i++)
        {
            var shape = colliders[i].Fit();
            var place = places[i] = (
                BandOf(shape.Min.X),
                BandOf(shape.Min.Y),
                BandOf(shape.Max.X),
                BandOf(shape.Max.Y),
                colliders[i].Object.Layer
            );
            Mark(Left + place.Left, i);
            Mark(Bottom + place.Bottom, i);
            Mark(Right + place.Right, i);
            Mark(Top + place.Top, i);
            Mark(Layers + place.Layer, i);
        }
        for (int band = 1; band < Bands; band++)
        {
            Merge(Left + band - 1, Left + band);
            Merge(Bottom + band - 1, Bottom + band);
            Merge(Right + Bands - band, Right + Bands - band - 1);
            Merge(Top + Bands - band, Top + Bands - band - 1);
        }
        for (int layer = 0; layer < Physics.LayerCount; layer++)
        {
            for (int others = Physics.PartnersOf(layer); others != 0; others &= others - 1)
                Merge(Layers + BitOperations.TrailingZeroCount(others), Partners + layer);
        }
    }

    void Mark(int set, int collider) => sets[set * words + collider / 64] |= 1UL << collider;

    void Merge(int from, int into)
    {
        for (int word = 0; word < words; word++)
            sets[into * words + word] |= sets[from * words + word];
    }
}
