namespace Sixfold;

/// <summary>A town, a stronghold or the palace on the map: who holds it, whether it is fought for, and whether one can sign up.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFinalBuildingRender")]
public sealed class UIGroupWarFinalBuildingRender : Cell<GroupWarBuildingInfoValue>
{
    const float lit = 4;

    [Child("Light")] SceneObject mLight;
    [Child("Label")] Label mLabel;
    [Child("Master")] SceneObject mMaster;
    [Child("Master/Pattern")] UIPatternItemRenderer mPattern;
    [Child("Master/Name")] Label mName;
    [Child("Fighting")] SceneObject mFighting;
    [Child("Sign")] SceneObject mSign;
    [Child("Sign/Label")] Label mSignLabel;

    /// <summary>On the last evening everything else has its holder already, and the map itself marks who fights for the palace.</summary>
    public bool isPalace;

    /// <summary>From top to bottom.</summary>
    public void ShowName(string name) => mLabel.Text = string.Join('\n', name.ToCharArray());

    /// <summary>Draws the eye to what is fought for today.</summary>
    public void Light()
    {
        mLight.Active = true;
        UIDelayCall.Begin(mLight, lit, () => mLight.Active = false);
    }

    /// <param name="value">0 nobody can sign up, 1 the own guild can, 2 it has.</param>
    public void SetSignStatus(int value)
    {
        mSign.Active = value > 0;
        mSignLabel.Text = value == 1 ? "报名" : "已报名";
    }

    protected override void OnClick() => eventHandler?.Invoke("", Record);

    protected override void Show(GroupWarBuildingInfoValue building)
    {
        var isOpen = building.flag is GroupWarBuildingInfoValue.Open or GroupWarBuildingInfoValue.Fighting;
        mMaster.Active = (isPalace || !isOpen) && building.family_name.Length + building.pattern.Length > 0;
        mPattern.Data = building.pattern;
        mName.Text = Label.LiteralLine(building.family_name);
        if (isPalace)
            return;
        mFighting.Active = building.flag == GroupWarBuildingInfoValue.Fighting;
        mSign.Active &= building.flag == GroupWarBuildingInfoValue.Open;
    }
}
