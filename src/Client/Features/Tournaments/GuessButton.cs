namespace Sixfold;

static class GuessButton
{
    /// <summary>Once the player has guessed, only what he has chosen keeps its button.</summary>
    /// <param name="vip">From which level on players may.</param>
    public static void ShowGuess(this Button button, bool hasGuessed, bool isChosen, int vip)
    {
        button.Object.Active = !hasGuessed || isChosen;
        if (hasGuessed)
            button.Refuse("已竞猜");
        else if (GlobalModel.GetUser().vip_lv < vip)
            button.Refuse($"VIP{vip}竞猜");
        else
            button.Offer("竞猜");
    }
}
