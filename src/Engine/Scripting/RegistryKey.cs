namespace Sixfold.Engine;

/// <summary>Where the script layer keeps its own tables and functions, out of reach of scripts.</summary>
static class RegistryKey
{
    public const int Objects = 0x51F0001;
    public const int Values = 0x51F0002;
    public const int Numbers = 0x51F0003;
    public const int Classes = 0x51F0004;
    public const int ClassNumbers = 0x51F0005;
    public const int Metatables = 0x51F0006;
    public const int Scratch = 0x51F0007;

    // What the base script returns, in its order.
    public const int Trace = 0x51F0010;
    public const int Wide = 0x51F0011;
    public const int Narrow = 0x51F0012;
    public const int MakeClass = 0x51F0013;
    public const int MakeMetatable = 0x51F0014;
}
