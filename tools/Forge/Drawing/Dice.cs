namespace Tumbrix.Forge.Drawing;

/// <summary>Random numbers that are the same on every machine and runtime, so that drawing the art again changes no file.</summary>
sealed class Dice(int seed)
{
    uint state = (uint)seed * 2654435761u + 0x9E3779B9u;

    public float Between(float from, float to)
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return from + (to - from) * (state >> 8) / (1 << 24);
    }
}
