namespace Sixfold;

/// <summary>The gift of a login.</summary>
[ForScripts]
public class ServiceGiftItemRenderer : LevelGiftItemRenderer
{
}
