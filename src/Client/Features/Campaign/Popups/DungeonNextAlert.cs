/*
 * Names the chapter that follows the given one and lets the player go there if the level suffices;
 * otherwise the button is blocked and a hint shown.
 */
namespace Sixfold;

/// <summary>A new chapter is open: on to it?</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonNextAlert")]
public sealed class DungeonNextAlert : DataView<FubenDungeonListVO>
{
    [Child("NextButton")] Button comfirm;
    [Child("Name")] Label mName;
    [Child("Hint")] Label mHint;

    /// <summary>Called with the next chapter's number.</summary>
    public EventHandler? eventHandler;

    /// <summary>
    /// Two lookups: the current chapter, then the one its next_dungeon names. A miss in either
    /// gives null, and OnComfirm then reports nothing.
    /// </summary>
    XmlDungeon? Next => XmlModel.Get<XmlDungeon>(XmlModel.Get<XmlDungeon>(mData?.dungeon_id ?? 0)?.next_dungeon ?? 0);

    protected override void CommitData()
    {
        if (Next is not { } next)
            return;
        mName.Text = next.name;
        comfirm.Usable = GlobalModel.GetUser().level >= next.level_limit1;
        if (!comfirm.Usable)
            mHint.Text = next.mission_show_name;
    }

    public void OnCancel() => Object.Destroy();

    public void OnComfirm()
    {
        Object.Destroy();
        if (Next is { } next)
            eventHandler?.Invoke(next.id);
    }
}
