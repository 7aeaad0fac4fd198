/*
 * Shows one piece of guild news with the hero's head, level, text and time. The invariant culture
 * keeps the date's digits and separators the same whatever language the system uses.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>One of the guild's news.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/FamilyDynamicItemRenderer")]
public sealed class UIFamilyDynamicItemRenderer : Cell<FamilyHistoryInfoValue>
{
    [Child("Head")] HeroHead mHead;
    [Child("Level")] Label mLevel;
    [Child("Desc")] Label mDesc;
    [Child("Time")] Label mTime;

    protected override void Show(FamilyHistoryInfoValue news)
    {
        mHead.Show(news.hero_id);
        mLevel.Text = $"Lv.{news.level}";
        mDesc.Text = Label.Literal(news.desc);
        mTime.Text = TimeHelper.GetTime(news.mtime).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
    }
}
