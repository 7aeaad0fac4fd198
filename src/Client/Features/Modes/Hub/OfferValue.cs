namespace Sixfold;

/// <summary>The attempts that are left in a mode, or its hours.</summary>
sealed class OfferValue
{
    public string module = "";
    public string offer = "";
}
