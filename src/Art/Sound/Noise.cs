namespace Sixfold.Art.Sound;

/// <summary>White noise from -1 to 1, the same for the same seed.</summary>
struct Noise(uint seed)
{
    uint state = seed * 2654435761 + 1;

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state * (2f / uint.MaxValue) - 1;
    }
}
