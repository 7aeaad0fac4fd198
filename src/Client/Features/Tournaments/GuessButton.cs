namespace Sixfold;

static class GuessButton
{
    /// <summary>Once the player has guessed, only what he has chosen keeps its button.</summary>
    public static void ShowGuess(this Button button, bool hasGuessed, bool isChosen)
    {
        button.Object.Active = !hasGuessed || isChosen;
        if (hasGuessed)
            button.Refuse("已竞猜");
        else
            button.Offer("竞猜");
    }
}
