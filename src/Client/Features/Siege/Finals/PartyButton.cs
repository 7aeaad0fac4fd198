namespace Sixfold;

static class PartyButton
{
    const int open = 1;
    const int over = 2;

    /// <summary>Everybody can go to the banquet once a day.</summary>
    /// <param name="status">As the model tells it.</param>
    public static void ShowParty(this Button button, int status) => (button.Usable, button.Text) = (status == open, status == over ? "已赴宴" : "庆功宴");
}
