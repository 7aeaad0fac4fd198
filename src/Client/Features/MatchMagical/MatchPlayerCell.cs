namespace Sixfold;

/// <summary>One of two who meet; whoever has lost stands in the shade. A touch shows his line-up.</summary>
public abstract class MatchPlayerCell : Cell<MatchPlayer>
{
    [Child("Name")] Label mName;
    [Child("Win")] Sprite mWin;

    protected override void Show(MatchPlayer player)
    {
        mName.Text = player.name;
        mWin.Object.Active = player.by.Length > 0;
        mWin.Picture = player.win ? "winTab" : "loseTab";
    }

    public void OnTouch() => eventHandler?.Invoke(MatchPlayers.Touched, Record);
}
