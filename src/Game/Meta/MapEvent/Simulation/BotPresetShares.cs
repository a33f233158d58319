namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Says how many bots get each preset.</summary>
static class BotPresetShares
{
    /// <param name="presets">Sorted by rising <c>MinCount</c>. The last one takes all bots that are left.</param>
    public static int[] Deal(MapEventBotPreset[] presets, int botCount, RandomStream dice)
    {
        var sizes = new int[presets.Length];
        var left = botCount;
        foreach (var (index, preset) in presets.Index())
        {
            if (left > 0)
            {
                var wanted = index == presets.Length - 1 ? left : dice.Range(preset.MinCount, preset.MaxCount + 1);
                sizes[index] = Math.Min(left, wanted);
                left -= sizes[index];
            }
            TopUp(presets, sizes, index);
        }
        return sizes;
    }

    /// <summary>Moves spare bots from the earlier presets to a preset that is below its minimum.</summary>
    static void TopUp(MapEventBotPreset[] presets, int[] sizes, int needy)
    {
        while (IsShort() && Enumerable.Range(0, needy).Any(CanGive))
            for (var giver = needy - 1; giver >= 0 && IsShort(); giver--)
            {
                if (!CanGive(giver))
                    continue;
                sizes[giver]--;
                sizes[needy]++;
            }

        bool IsShort() => sizes[needy] < presets[needy].MinCount;

        bool CanGive(int giver) => sizes[giver] > presets[giver].MinCount;
    }
}
