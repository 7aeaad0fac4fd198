namespace Sixfold;

/// <summary>Who a guard is, and whom he has with him.</summary>
[ForScripts]
public sealed class UIExpeditionUserinfo : UIScriptBehaviour
{
    const int mostHeroes = 6;
    const float time = 0.15f;

    static readonly Vector2 closed = new(0, 1);

    [Child("Panel")] SceneObject mPanel;
    [Child("Panel/Nickname")] Label mNickname;
    [Child("Panel/Ability/Label")] Label mAbility;
    [Child("Panel/Confirm")] Button mFightButton;
    [Child("Panel/Cancel")] Button mCancel;
    [Child("Panel/Grid")] Grid mGrid;

    UIExpeditionHead[] mHeads = [];

    /// <summary>At once.</summary>
    public void Close() => Object.Active = false;

    protected override void OnStart()
    {
        mFightButton.Clicked.Add(() => onTrigger?.Invoke(ExpeditionEventType.CLICK_FIGHT, Data));
        mCancel.Clicked.Add(OnCancel);
        base.OnStart();
    }

    void OnCancel() => Turn(closed).Ended.AddOnce(Close);

    protected override void CommitData()
    {
        if (mData is not ExpeditionNodeValue node)
            return;
        var guild = string.IsNullOrEmpty(node.fname) ? "" : $"[ff7100]【{Label.LiteralLine(node.fname)}】[-]";
        mNickname.Text = $"Lv.{node.level} [ffff00]{Label.LiteralLine(node.nickname)}[-]{guild}";
        mAbility.Text = StringHelper.FormatNumber(node.battle_num);
        mFightButton.Text = node.is_beat == 1 ? "已挑战" : "挑战";
        mFightButton.Usable = node.IsNext;
        ShowHeroes(node.maginfo);
        mPanel.Scale = closed;
        Object.Active = true;
        Turn(Vector2.One);
    }

    void ShowHeroes(ExpeditionHeroValue[] heroes)
    {
        if (mHeads.Length == 0 && AssetManager.Instace.LoadAtModule("ExpeditionHead", ModuleName.Expedition) is { } template)
            mHeads = [.. Enumerable.Range(0, mostHeroes).Select(_ => template.Make(mGrid.Object).GetOrAdd<UIExpeditionHead>())];
        mHeads.ShowEach(heroes);

        mGrid.Place();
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
