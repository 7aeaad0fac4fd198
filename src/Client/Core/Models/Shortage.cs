namespace Sixfold;

/// <summary>The player lacks something, by its number in <see cref="MajorType"/>.</summary>
readonly record struct Shortage(int Of);
