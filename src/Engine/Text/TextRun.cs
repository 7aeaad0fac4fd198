using SkiaSharp;

namespace Sixfold.Engine;

/// <summary>All characters of one colour.</summary>
readonly record struct TextRun(SKTextBlob Glyphs, Colour Colour, SKShader? Gradient);
