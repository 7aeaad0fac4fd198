using System.Runtime.InteropServices;

namespace Sixfold.Engine;

/// <summary>
/// LuaJIT puts the code that it compiles within 1 GB of itself. Linux would load it into a gap between the runtime's large
/// reservations, where often nothing is left: scripts then run a thousand times slower, as each loop is compiled in vain again and again.
/// </summary>
static class LuaRoom
{
    const nint room = 1 << 30;

    /// <summary>Less than the library takes, so that it fits into no gap that this leaves.</summary>
    const nint piece = 1 << 18;
    const int mostPieces = 10_000;

    // PROT_NONE, MAP_PRIVATE with MAP_ANONYMOUS, MAP_FIXED_NOREPLACE.
    const int untouchable = 0;
    const int reserved = 0x22;
    const int justThere = 0x100000;

    /// <summary>Fills the gaps until the next free place has room below it, and loads the library there.</summary>
    public static void Load(Action load)
    {
        var filled = new List<nint>();
        while (filled.Count < mostPieces && Reserve(0, piece, untouchable, reserved, -1, 0) is not -1 and var place)
        {
            filled.Add(place);
            if (HasRoomBelow(place))
                break;
        }

        load();
        foreach (var place in filled)
            _ = Release(place, piece);
    }

    static bool HasRoomBelow(nint place)
    {
        var below = Reserve(place - room, room, untouchable, reserved | justThere, -1, 0);
        if (below != -1)
            _ = Release(below, room);
        return below == place - room;
    }

    [DllImport("libc", EntryPoint = "mmap")]
    static extern nint Reserve(nint place, nint size, int protection, int flags, int file, nint offset);

    [DllImport("libc", EntryPoint = "munmap")]
    static extern int Release(nint place, nint size);
}
