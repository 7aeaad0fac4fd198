namespace Sixfold;

/// <summary>A new chapter is open: on to it?</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonNextAlert")]
public sealed class DungeonNextAlert : DataView<FubenDungeonListVO>
{
    [Child("NextButton")] Button comfirm;
    [Child("StayButton")] Button cancel;
    [Child("Name")] Label mName;

    /// <summary>Called with the next chapter's number.</summary>
    public EventHandler? eventHandler;

    int Next => XmlModel.Get<XmlDungeon>(mData?.dungeon_id ?? 0)?.next_dungeon ?? 0;

    protected override void OnStart()
    {
        comfirm.Clicked.Add(OnComfirm);
        cancel.Clicked.Add(Object.Destroy);
        base.OnStart();
    }

    protected override void CommitData() => mName.Text = XmlModel.Get<XmlDungeon>(Next)?.name ?? "";

    void OnComfirm()
    {
        Object.Destroy();
        if (Next > 0)
            eventHandler?.Invoke(Next);
    }
}
