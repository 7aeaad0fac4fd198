/*
 * Offers one kind of gift to the guild, with its price and what it brings. Show fills the texts
 * from the record and dims the button when the price can't be paid, while IsGiven is set from
 * outside to close or reopen the offer. A click sends the record to the event handler.
 */
namespace Sixfold;

/// <summary>A kind of gift to the guild.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyHallWin", "Gifts/Gift1")]
public sealed class UIArmyBuildCanvasRenderer : Cell<BuildInfoValue>
{
    static readonly string[] titles = ["", "初级建设", "中级建设", "高级建设"];

    [Child("Title")] Label titleLabel;
    [Child("Info")] Label infoLabel;
    [Child("PersonalLabel")] UIAddSpriteAtLabel mPersonal;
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
        buildBtn.Clicked.Add(() => eventHandler?.Invoke(ArmyGroupEventType.FAMILY_DAY_DEVOTE, Record));
        base.OnStart();
    }

    protected override void Show(BuildInfoValue gift)
    {
        titleLabel.Text = titles.ElementAtOrDefault(gift.id) ?? "";
        // A silver cost above 0 wins; otherwise the gift costs gold. The currency's name below
        // follows the same test, so the two must change together.
        var price = gift.s_cost > 0 ? ResourceValue.Silver(gift.s_cost) : ResourceValue.Gold(gift.g_cost);
        var canPay = CostText.CanPay(price);
        infoLabel.Text = $"消耗{(canPay ? "[ffff00]" : CostText.Red)}{StringHelper.Short(price.num)}[-]{(gift.s_cost > 0 ? "铜币" : "元宝")}\n增加[00ff00]{gift.build_exp}点[-]总建设";
        mPersonal.Write($"增加[00ff00]{gift.per_offer}[-] {IconCode.OfResource(MajorType.Contribution)} 贡献");
        buildBtn.IsDim = !canPay;
    }
}
