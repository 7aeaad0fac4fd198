/*
 * Draws a dojo from its data row and the guild's state there: name, icon, first gift, and either
 * the flag or the button to set it. Both touches go through Tell, which sends the dojo's record
 * with CHOSEN or FLAG, so one handler can tell them apart.
 */
namespace Sixfold;

/// <summary>A dojo, with the guild's flag if it stands there.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleItemRender")]
public sealed class UIWarFamilyBattleItemRenderer : Cell<WarFamilyListValue>
{
    public const string CHOSEN = "ClickBattleItem";
    public const string FLAG = "OnClickConverge";

    [Child("Icon")] Sprite mSprIcon;
    [Child("Name")] Label mLblName;
    [Child("Item")] UIGoodsItemRenderer mItem;
    [Child("Converge")] Button mBtnConverge;
    [Child("FireFlag")] SceneObject mGoFireFlag;

    protected override void OnStart()
    {
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void Show(WarFamilyListValue dojo)
    {
        if (XmlModel.Get<XmlAllTeamFight>(dojo.id) is not { } row)
            return;
        mLblName.Text = row.name;
        mSprIcon.Picture = $"battle_icon_{row.quality}";
        // The gift has to hold at least one thing, as the first is taken by its index.
        mItem.Data = ResourceValue.ParseAll(row.gift)[0].ToValueByBID();
        // The pattern reads as "1 or 2" for family_place, and both need open to be 0.
        mBtnConverge.Object.Active = dojo.open == 0 && GlobalModel.GetUser().family_place is 1 or 2;
        mGoFireFlag.Active = dojo.open == 1;
    }

    public void OnConverge() => Tell(FLAG);

    protected override void OnClick() => Tell(CHOSEN);

    void Tell(string what) => eventHandler?.Invoke(what, Record);
}
