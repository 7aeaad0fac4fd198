/*
 * Lists the players with the most points, either among all or within the guild. OnTab sends the
 * questions for the tab switched on, and both kinds of list arrive at the same Show. The player's
 * own place comes as a separate answer and is shown only on the tab "All".
 */
namespace Sixfold;

/// <summary>Who has won most in the dojos: of all, and of the player's guild.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilySelfRankView")]
public sealed class WarFamilySelfRankController : DojoList
{
    [Child("Mine")] Label mMine;

    protected override void OnStart()
    {
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_RANK_PEOPLE, people => Show((WarPeopleValue)people!));
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_RANK_FAMILY, people => Show((WarPeopleValue)people!));
        this.Observe(Model, WarFamilyEventType.GET_WAR_FAMILY_USRE_RANK_SCORE, own =>
        {
            // The result carries the place in max_exp and the points in cold_time. A place of 0 is
            // shown as not ranked.
            var (place, points) = (((ActionResult)own!).max_exp, ((ActionResult)own).cold_time);
            mMine.Text = $"我的排行: [ffd36a]{(place > 0 ? place : "未上榜")}[-]　积分: [ffd36a]{points}[-]";
        });
    }

    void Show(WarPeopleValue people)
    {
        // The rank comes from the order of the answer: the first gets 1, the second 2.
        foreach (var (index, person) in people.info.Index())
            person.rank = index + 1;
        Show(people.info);
    }

    public void OnTab(Toggle tab)
    {
        // The tab being switched off asks for nothing.
        if (!tab.IsOn)
            return;
        // The player's own place is that among all.
        var isAll = tab.Object.Name == "All";
        mMine.Object.Active = isAll;
        if (!isAll)
        {
            Model.DoGetWarFamilyRankFamily();
            return;
        }

        // Needed to ask for the player's own place; the server counts as 0 when no login parameter
        // is there.
        var user = GlobalModel.GetUser();
        Model.DoGetWarFamilyRankPeople();
        Model.DoGetWarFamilyUserRankScore(user.family_id, ModelManager.GetModel<LoginModel>().Parameter?.server_id ?? 0, user.accountId);
    }
}
