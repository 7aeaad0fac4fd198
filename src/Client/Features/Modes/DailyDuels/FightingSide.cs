/*
 * Fills one side of a duel from a FightingObjectinfoVO. Show sets the whole side, while ShowBonus
 * can be called alone when only the bonus has changed. A click on the head opens the formation of
 * the user shown last.
 */
namespace Sixfold;

/// <summary>Who fights on one side, what for, and with which bonus.</summary>
public sealed class FightingSide : Component
{
    [Child("Head")] HeroHead head;
    [Child("Name")] Label name;
    [Child("Power")] Label power;
    [Child("Bonus")] Label bonus;
    [Child("Chips")] Grid chips;

    /// <summary>
    /// Stays 0 until Show, and OnHead ignores clicks while it isn't above 0.
    /// </summary>
    int mUser;

    protected override void OnStart() => head.Object.Clicked.Add(OnHead);

    public void Show(FightingObjectinfoVO side)
    {
        mUser = side.info.userid;
        head.Show(side.info.heroid);
        name.Text = Label.LiteralLine(side.info.nickname);
        power.Text = $"战力 {StringHelper.FormatNumber(side.info.power)}";
        if (side.chip.Length > 0)
            RewardCells.Fill(chips, Array.ConvertAll(side.chip, static thing => thing.ToValueByBID()));
        ShowBonus(side.attribute);
    }

    public void ShowBonus(FightingAttributeVO? attribute)
    {
        // No attribute, a type below 1 or a type without a row empties the text; a value of 5
        // reads +5% if the row is a rate.
        var cell = attribute?.type > 0 ? XmlModel.Get<XmlNumericBaseCell>(attribute.type) : null;
        bonus.Text = cell is null ? "" : $"额外加成：+{attribute!.value}{(cell.IsRate ? "%" : "")}{cell.display}";
    }

    void OnHead()
    {
        if (mUser > 0)
            CheckFormationPopup.Show(mUser, "", "", null);
    }
}
