/*
 * Explains team battles and shows the troops of one dungeon. Show opens the window, stores the key
 * and then calls for a redraw, in which CommitData looks the dungeon up; without a row only the
 * rules appear.
 */
namespace Sixfold;

/// <summary>How team battles go, and which troops wait.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyExplainWin")]
public sealed class ArmyCopyExplainWin : SinglePopup<ArmyCopyExplainWin>
{
    const string rules = """
        1.军团副本所有对战部队胜利后都会保持战后的血量状态继续迎战下一场战斗。

        2.每个军团副本共设置6个部队，玩家需要战胜全部部队才可获得胜利。

        3.每次挑战军团副本，每位玩家队员最多胜利4场战斗后，将会无法继续迎战
        """;

    [Child("InfoLabel")] Label mInfoLabel;
    [Child("Heroes")] Grid mHeroes;

    int mCopy;

    public static void Show(int copy)
    {
        if (OpenOne() is not { } window)
            return;
        window.mCopy = copy;
        window.InvalidNow();
    }

    protected override void CommitData()
    {
        mInfoLabel.Text = rules;
        if (XmlModel.Get<XmlBpDungeon>(mCopy) is not { } row)
            return;
        // A part that isn't a number becomes hero 0 but keeps its place: "12,x,15" gives heroes
        // 12, 0 and 15 as troops 1, 2 and 3.
        mHeroes.Object.ShowEach<UIExplainHeroItemRenderer>(row.army_show.Split(',').Select(static (hero, index) => new ExplainHeroValue { hero_id = int.TryParse(hero, out var id) ? id : 0, troops_num = index + 1 }).ToList());
        mHeroes.Place();
    }
}
