/*
 * Shows the guests of the banquet in three blocks, one below the other in a scroll view.
 * CommitData sorts the guests into leaders, members and helpers and passes each group to Place,
 * which fills the block and returns where the next begins. OnParty goes to the banquet through the
 * model and closes the window.
 */
namespace Sixfold;

/// <summary>The banquet of the guild that has won the week: who leads it, who belongs to it, and who came to help.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFinalWinner")]
public sealed class GroupWarFinalWinner : UIScriptBehaviour
{
    const int member = 3;
    const int perLine = 5;
    const int line = 124;
    const int caption = 62;

    [Child("Pattern")] UIPatternItemRenderer mPattern;
    [Child("Label")] Label mFamilyName;
    [Child("ScrollView")] ScrollView mScrollView;
    [Child("ScrollView/Master")] SceneObject mMaster;
    [Child("ScrollView/Member")] SceneObject mMember;
    [Child("ScrollView/Helper")] SceneObject mHelper;

    public void OnClose() => Object.Destroy();

    public void OnParty()
    {
        ModelManager.GetModel<GroupWarModel>().DoGetCelebration();
        Object.Destroy();
    }

    protected override void CommitData()
    {
        if (mData is not GroupWarPartyValue party)
            return;
        mPattern.Data = party.pattern;
        mFamilyName.Text = Label.LiteralLine(party.family_name);
        // Types 1 and 2 go to the first block, 3 to the second, any other to the third. A lookup
        // gives an empty group for a missing key, so a block without guests needs no special case.
        var people = party.namelist.ToLookup(static guest => guest.ftype is 1 or 2 ? 1 : guest.ftype == member ? 2 : 3);
        var y = mMaster.Y;
        foreach (var (index, block) in (ReadOnlySpan<(int, SceneObject)>)[(1, mMaster), (2, mMember), (3, mHelper)])
            y = Place(block, [.. people[index]], y);
        // Measured after the blocks have been placed, since their heights depend on the guests.
        mScrollView.MeasureAgain();
        mScrollView.Reset();
    }

    /// <summary>Returns where the next block begins. One without guests takes no room.</summary>
    static float Place(SceneObject block, GroupWarMemberHeroValue[] guests, float y)
    {
        var grid = block.Find<Grid>("Grid")!;
        block.Y = y;
        block.Active = guests.Length > 0;
        grid.Object.ShowEach<UIGroupWarMemberHeroRender>(guests);
        grid.Place();
        // Y falls towards the bottom. Lines are rounded up: 7 guests take (7 + 4) / 5 = 2 lines,
        // so the next block begins 62 + 2 * 124 = 310 lower.
        return guests.Length == 0 ? y : y - caption - (guests.Length + perLine - 1) / perLine * line;
    }
}
