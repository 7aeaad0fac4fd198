namespace Sixfold;

/// <summary>Somebody in the arena, with what his rank brings every evening.</summary>
public abstract class ArenaPersonRow : ArenaRow<ArenaDefianterInfoValue>
{
    [Child("Reward1")] Label mReputation;
    [Child("Reward2")] Label mGold;

    protected bool IsOwn => Record?.userid == GlobalModel.GetUser().id;

    protected override void Show(ArenaDefianterInfoValue row)
    {
        Show(row.nickname, row.family_name, $"第{row.order_num}名", row.btscore, row.Heroes, IsOwn);
        mReputation.Text = Count(row, MajorType.Prestige);
        mGold.Text = Count(row, MajorType.Gold);
    }

    static string Count(ArenaDefianterInfoValue row, int resource) => StringHelper.Short(ResourceValue.SumOf(row.reward, resource));
}
