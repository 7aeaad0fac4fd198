namespace Sixfold;

/// <summary>Somebody whom one can fight: who he is, and whom he has with him. Its look is "opponentCard"; it opens like a door.</summary>
public abstract class OpponentCard : UIScriptBehaviour
{
    const float time = 0.15f;

    static readonly Vector2 closed = new(0, 1);

    [Child("Panel")] SceneObject mPanel;
    [Child("Panel/Nickname")] Label mNickname;
    [Child("Panel/Ability/Label")] Label mAbility;
    [Child("Panel/Grid")] protected Grid mGrid;
    [Children("Panel/Grid")] HeroHead[] mHeroes;

    /// <summary>At once.</summary>
    public void Close() => Object.Active = false;

    public void OnCancel() => Turn(closed).Ended.AddOnce(Close);

    protected void Open(string name, int level, string? guild, long power, IReadOnlyList<int> heroes)
    {
        mNickname.Text = $"Lv.{level} [ffff00]{Label.LiteralLine(name)}[-]{UserText.Guild(guild, "[ff7100]")}";
        mAbility.Text = StringHelper.FormatNumber(power);
        ShowHeroes(heroes);
        mGrid.Place();
        mPanel.Scale = closed;
        Object.Active = true;
        Turn(Vector2.One);
    }

    protected virtual void ShowHeroes(IReadOnlyList<int> heroes)
    {
        foreach (var (index, head) in mHeroes.Index())
        {
            head.Object.Active = index < heroes.Count;
            if (index < heroes.Count)
                head.Show(heroes[index]);
        }
    }

    /// <summary>Whatever should have followed the last turn is off.</summary>
    Grow Turn(Vector2 to)
    {
        var turn = Grow.Begin(mPanel, time, to);
        turn.Ease = Easing.Out;
        turn.Ended.Clear();
        return turn;
    }
}
