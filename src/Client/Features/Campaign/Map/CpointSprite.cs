namespace Sixfold;

/// <summary>A place on the map: its guard's head in a frame that tells how hard he is, and the stars won there.</summary>
[ForScripts]
[OnTemplate("Dungeon/CpointSprite")]
public sealed class CpointSprite : DataView<DungeonNpcArmyInfoVO>
{
    const float height = 500;

    [Child("HeadBorder")] public Button headBorder;
    [Child("HeadIcon")] public Sprite headIcon;
    [Child("NodeName")] public Label nodeName;
    [Child("StarGrid")] public Grid starGrid;

    /// <summary>Called with the place's number.</summary>
    public DataChangeHandler? eventHandler;
    public VoidEventHandler? isPlayCompleteHandler;

    protected override void OnClick()
    {
        if (mData?.npc_id > 0)
            eventHandler?.Invoke(mData.npc_id);
    }

    public void isPlayComplete() => isPlayCompleteHandler?.Invoke();

    protected override void CommitData()
    {
        if (mData is null || XmlModel.Get<XmlStronghold>(mData.npc_id) is not { } row)
            return;
        headBorder.Normal = $"difficulty{row.difficulty}";
        headIcon.Picture = row.head_icon;
        nodeName.Text = row.name;
        var stars = starGrid.Object.Children;
        for (var star = 0; star < stars.Count; star++)
        {
            stars[star].Active = star < Math.Max(row.star_num, 1);
            stars[star].Get<Sprite>()?.Picture = star < mData.degree ? "star" : "star-disable";
        }

        starGrid.Place();
        if (mData.isPlay)
            Drop();
    }

    public void OnHeadBorder() => OnClick();

    /// <summary>Onto the road from above, with a little bounce.</summary>
    void Drop()
    {
        mData!.isPlay = false;
        var place = Object.Position;
        var fall = Move.Begin(Object, 0.35f, place, from: place + new Vector2(0, height));
        fall.Ease = Easing.In;
        fall.Ended.AddOnce(isPlayComplete);
    }
}
