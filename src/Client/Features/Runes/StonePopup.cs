/*
 * Shows one stone in a popup and passes on what the player wants to do with it. Show opens the
 * popup, stores the stone, the check flag and the handler, then asks for a redraw; CommitData
 * writes everything from those fields. Each action button ends in Leave, which closes the popup
 * and hands a StoneEventType with the stone to the handler. Washing and upgrading first compare
 * the stone's level with a limit.
 */
namespace Sixfold;

/// <summary>One stone, with what can be done to it, or only to look at.</summary>
[ForScripts]
[OnTemplate("Stone/StonePopup")]
public sealed class StonePopup : SinglePopup<StonePopup>
{
    [Child("Name")] Label mName;
    [Child("Attribute")] Label mAttribute;
    [Child("NoAttribute2Desc")] SceneObject mNoAttribute;
    [Child("SuitAttribute")] Label mSuitAttribute;
    [Child("IconRender")] UIStoneIconRender mRender;
    [Child("IconRender/Level")] Label mLevel;
    [Children("Attribute2")] StoneLineView[] mLines = [];
    [Child("Wash")] Button mWash;
    [Child("Upgrade")] Button mUpgrade;
    [Child("Drop")] Button mDrop;
    [Child("Replace")] Button mReplace;
    [Child("Confirm")] Button mConfirm;

    public TypeEventHandler? onTrigger;

    StoneValue mData;
    bool mIsCheck;

    /// <param name="isCheck">Somebody else's, or only a reward: nothing can be done.</param>
    /// <param name="handler">Hears what the player wants to do with it.</param>
    public static void Show(StoneValue value, bool isCheck, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mIsCheck, popup.onTrigger) = (value, isCheck, handler);
        popup.InvalidNow();
    }

    /// <summary>A record that only names a stone has no level yet.</summary>
    [TellsAbout]
    static void Tell(StoneValue stone) => Show(ModelManager.GetModel<GlobalModel>().GetStoneByTID(stone.etid) ?? stone, true, null);

    protected override void CommitData()
    {
        // Done before the table lookup, so the buttons fit mIsCheck even for a stone whose item_id
        // has no row.
        foreach (var button in (Button[])[mWash, mUpgrade, mDrop, mReplace])
            button.Object.Active = !mIsCheck;
        mConfirm.Object.Active = mIsCheck;
        if (XmlModel.Get<XmlFushi>(mData.item_id) is not { } row)
            return;
        mRender.Data = mData;
        mName.WriteName(row.name, row.quality);
        mLevel.Text = $"Lv.{Math.Max(mData.level, 1)}";
        mAttribute.Text = StoneText.MainOf(mData) ?? "主属性随缘而定";
        ShowLines();
        // Descriptions are separated by "|" and numbered 2, 4, 6 from their index: "a|b|c" gives
        // 2件套:a, 4件套:b and 6件套:c. A fourth would be capped at 6 as well.
        mSuitAttribute.Text = string.Join('\n', (XmlModel.Get<XmlFushiSet>(row.suit)?.suit_desc ?? "").Split('|').Select(static (text, i) => $"{Math.Min(i * 2 + 2, 6)}件套:{text}"));
    }

    public void OnDrop() => Leave(StoneEventType.DROP_STONE);

    public void OnReplace() => Leave(StoneEventType.SHOW_LIST_POPUP);

    void ShowLines()
    {
        var lines = mData.stone_add_data ?? [];
        // TrueForAll holds for an empty array too, so the hint appears both without data and with
        // nothing but null lines.
        mNoAttribute.Active = Array.TrueForAll(lines, static line => line is null);
        // The order of the conditions matters: the index is checked before the array is read, and
        // Show runs only for a line that exists. Its answer then decides whether the view is seen.
        for (var i = 0; i < mLines.Length; i++)
            mLines[i].Object.Active = i < lines.Length && lines[i] is { } line && mLines[i].Show(mData, line, ColorConfig.GetColorStr(2));
    }

    public void OnWash()
    {
        // A level equal to the needed one is enough. Without a table row the pattern doesn't
        // match, and the wish goes on to the handler.
        if (XmlModel.Get<XmlFushi>(mData.item_id)?.need_lv is { } needed && mData.level < needed)
            LabelAlert.Show($"洗练需要符石等级达到{needed}级才能使用");
        else
            Leave(StoneEventType.SHOW_HERO_WASH);
    }

    public void OnUpgrade()
    {
        if (mData.level >= StoneRules.TopLevel)
            LabelAlert.Show("该符石已满级，无法进行强化");
        else
            Leave(StoneEventType.SHOW_HERO_UPGRADE);
    }

    /// <summary>The handler may open the next popup.</summary>
    void Leave(string wish)
    {
        // mData and onTrigger are read after this call, so closing must leave them as they are.
        Close();
        onTrigger?.Invoke(wish, mData);
    }
}
