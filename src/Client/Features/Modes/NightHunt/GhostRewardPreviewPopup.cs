/*
 * Pops up the list of possible rewards for the bounty steps. Show stores the data before it calls
 * InvalidNow, so that CommitData has it to hand to the list. If no popup could be opened, nothing
 * happens.
 */
namespace Sixfold;

/// <summary>Everything that each step of the bounty could bring.</summary>
[ForScripts]
[OnTemplate("Ghost/GhostRewardPreviewPopup")]
public sealed class GhostRewardPreviewPopup : SinglePopup<GhostRewardPreviewPopup>
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    ListCollection? mData;

    public static void Show(ListCollection data)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = data;
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        mListContent.DataProvider = mData;
    }
}
