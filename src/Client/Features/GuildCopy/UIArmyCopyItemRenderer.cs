/*
 * Draws a boss in one of three states taken from opend: locked is grey and names the boss to beat
 * first, standing shows the health bar, fallen shows the reward button. Taps change nothing here;
 * they go to eventHandler with the record, and ArmyCopyWin acts on them.
 */
namespace Sixfold;

/// <summary>One of the guild's bosses.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyItemRenderer")]
public sealed class UIArmyCopyItemRenderer : Cell<FamilyBpBossListVO>
{
    [Child("CopyImage")] Picture mCopyImage;
    [Child("CopyName")] Label mCopyName;
    [Child("Condition")] SceneObject mCondition;
    [Child("Condition/Label")] Label mConditionLabel;
    [Child("Clearance")] Label mClearanceLabel;
    [Child("RewardBtn")] Button mRewardBtn;
    [Child("Progress")] Bar mProgress;
    [Child("Progress/Label")] Label mProgressLabel;

    protected override void Show(FamilyBpBossListVO stage)
    {
        // Without a table row the cell keeps whatever it showed before.
        if (XmlModel.Get<XmlBpDungeon>(stage.fuben_id) is not { } row)
            return;
        mCopyImage.Image = AssetManager.Instace.LoadTexture(AssetURI.GetTexturePath(ModuleName.Dungeon, row.cover_image));
        mCopyImage.Tint = stage.opend == 0 ? ColorConfig.Gray : Colour.White;
        mCopyName.Text = row.name;
        mCondition.Active = stage.opend != 1;
        mConditionLabel.Text = stage.opend == 2 ? "已击杀" : $"击杀{Before}开启";
        mClearanceLabel.Object.Active = mRewardBtn.Object.Active = stage.opend == 2;
        mRewardBtn.ShowClaim(stage.rstatus);
        mProgress.Object.Active = stage.opend == 1;
        // The cast keeps the fraction, so 300 of 1200 gives 0.25 and not 0; Math.Max avoids
        // dividing by a maxhp of 0.
        mProgress.Value = (float)stage.hp / Math.Max(stage.maxhp, 1);
        mProgressLabel.Text = $"{StringHelper.Short(stage.hp)}/{StringHelper.Short(stage.maxhp)}";
    }

    public void OnReward() => Tell(ArmyGroupEventType.OPEN_COPY_REWARD_WIN);

    /// <summary>
    /// Goes from this stage's row to its before_eliteid and takes that row's name, or empty text if
    /// either is missing. It reads Record, which must be set before Show uses it.
    /// </summary>
    string Before => XmlModel.Get<XmlBpDungeon>(XmlModel.Get<XmlBpDungeon>(Record!.fuben_id)?.before_eliteid ?? 0)?.name ?? "";

    protected override void OnClick()
    {
        if (Record?.opend == 1)
            Tell(ArmyGroupEventType.OPEN_COPY_TEAM_WIN);
        else if (Record is not null)
            LabelAlert.Show(Record.opend == 2 ? "该副本BOSS已被击杀" : $"击杀{Before}后开启");
    }

    void Tell(string what) => eventHandler?.Invoke(what, Record);
}
