namespace Sixfold;

/// <summary>One of two who meet; whoever has lost stands in the shade. A touch shows his line-up.</summary>
public abstract class MatchPlayerCell : UIItemRenderer
{
    [Child("Name")] Label mName;
    [Child("Win")] Sprite mWin;

    protected override void CommitData()
    {
        if (Data is not MatchPlayer player)
            return;
        mName.Text = player.name;
        mWin.Object.Active = player.by.Length > 0;
        mWin.Picture = player.win ? "winTab" : "loseTab";
        Show(player);
    }

    protected abstract void Show(MatchPlayer player);

    public void OnTouch() => eventHandler?.Invoke(MatchPlayers.Touched, Data);
}
