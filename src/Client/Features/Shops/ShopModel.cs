namespace Sixfold;

[ForScripts]
public sealed class ShopModel : Model
{
    /// <summary>A gift for the player's VIP level can be bought.</summary>
    public bool NewVipGift;
}
