namespace Sixfold;

/// <summary>The gift of a login.</summary>
[ForScripts]
[OnTemplate("ServiceGift/ServiceGiftItemRenderer")]
public class ServiceGiftItemRenderer : LevelGiftItemRenderer
{
}
