namespace Sixfold;

/// <summary>A kind of gift to the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyHallWin", "Gifts/Gift1")]
public sealed class UIArmyBuildCanvasRenderer : Cell<BuildInfoValue>
{
    static readonly string[] titles = ["", "初级建设", "中级建设", "高级建设"];

    [Child("Title")] Label titleLabel;
    [Child("Info")] Label infoLabel;
    [Child("Price")] PriceTag mPrice;
    [Child("Give")] Button buildBtn;

    /// <summary>One gift a day is enough.</summary>
    public bool IsGiven
    {
        set
        {
            if (value)
                buildBtn.Refuse("今日已建设");
            else
                buildBtn.Offer("建设");
        }
    }

    protected override void OnStart()
    {
        mPrice.button = buildBtn;
        buildBtn.Clicked.Add(() => eventHandler?.Invoke(ArmyGroupEventType.FAMILY_DAY_DEVOTE, Record));
        base.OnStart();
    }

    protected override void Show(BuildInfoValue gift)
    {
        titleLabel.Text = titles.ElementAtOrDefault(gift.id) ?? "";
        infoLabel.Text = $"总建设 [00ff00]+{gift.build_exp}[-]\n个人贡献 [00ff00]+{gift.per_offer}[-]";
        mPrice.Show(new ResourceValue { bid = ResourceType.ResourceBid, id = gift.s_cost > 0 ? MajorType.Silver : MajorType.Gold, num = gift.s_cost > 0 ? gift.s_cost : gift.g_cost });
    }
}
