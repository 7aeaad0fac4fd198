/*
 * Numbers that QuickMgr passes to the kit's Call; they must match what the kit expects.
 */
namespace Sixfold;

/// <summary>Codes of a channel's further functions.</summary>
static class SdkFunction
{
    public const int Forum = 101;
    public const int UserCentre = 102;
    public const int ShowToolbar = 103;
    public const int GamePaused = 107;
    public const int CustomerService = 108;
    public const int GoodsInformation = 109;
}
