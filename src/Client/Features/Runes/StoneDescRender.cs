/*
 * Fills the panel of one stone when its data is committed: icon, level and main attribute first,
 * then a text for each line view by its position. Setting IsEquip just stores the flag, so it has
 * to be set before the commit that is to show it.
 */
namespace Sixfold;

/// <summary>Everything about one stone: its main attribute, and its four lines or from which level on they open.</summary>
[ForScripts]
[OnTemplate("Stone/StoneDescRender")]
public sealed class StoneDescRender : UIScriptBehaviour
{
    [Child("Level")] Label mLevel;
    [Child("Attribute")] Label mAttribute;
    [Child("IconRender")] UIStoneIconRender mRender;
    [Child("IsEquip")] SceneObject mEquipped;
    [Children("Attribute2/Grid")] StoneLineView[] mLines = [];

    bool mIsEquip;

    /// <summary>Marks it as the one in the socket.</summary>
    public bool IsEquip
    {
        set => mIsEquip = value;
    }

    protected override void CommitData()
    {
        // Without a stone or its table row, the panel keeps what it showed before.
        if (mData is not StoneValue stone || XmlModel.Get<XmlFushi>(stone.item_id) is null)
            return;
        mRender.Data = stone;
        mLevel.Text = $"Lv.{stone.level}";
        mEquipped.Active = mIsEquip;
        mAttribute.Text = StoneText.MainOf(stone) ?? "";
        for (var line = 1; line <= mLines.Length; line++)
            Show(mLines[line - 1], stone, line);
    }

    static void Show(StoneLineView view, StoneValue stone, int line)
    {
        if (stone.stone_add_data?.ElementAtOrDefault(line - 1) is { } washed && view.Show(stone, washed, ColorConfig.GetColorStr(2), withPercent: true))
            return;
        if (stone.level < StoneRules.LevelOf(line))
            view.Show($"[A3A3A3]符石{CostText.Red}{StoneRules.LevelOf(line)}[-]级解锁", "unlock");
        else
            view.Show("[ffffff]可洗练副属性");
    }
}
