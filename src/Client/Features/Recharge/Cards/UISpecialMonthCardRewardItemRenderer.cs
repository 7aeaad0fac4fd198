/*
 * Draws one level or day with its gifts; the type of the row's xml decides the wording.
 */
namespace Sixfold;

/// <summary>A <see cref="SpecialMonthCardItemValue"/>.</summary>
[ForScripts]
[OnTemplate("SpecialMonthCard/SpecialMonthCardRewardItemRender")]
public sealed class UISpecialMonthCardRewardItemRenderer : RewardRow<SpecialMonthCardItemValue>
{
    [Child("Description")] Label mAbout;

    protected override void Show(SpecialMonthCardItemValue row)
    {
        var (title, about) = row.xml is XmlMonthBallLv ? ($"{row.id}级奖励", $"达到{row.id}级即可领取") : ($"{row.id}天奖励", $"第{row.id}天即可领取");
        Show(title, RewardCells.ByKind(ResourceValue.ParseAll(row.Gift)), row.status);
        mAbout.Text = about;
        // Comes after the Show that is given the status, so that a missing card has the last word
        // on the button.
        if (ModelManager.GetModel<SpecialMonthCardModel>().Info.day < 1)
            mGet.Refuse(ButtonState.NotBought);
    }
}
