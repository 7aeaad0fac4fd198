/*
 * Shows a guard's card: CommitData sets the fight button and hands name, level, guild and strength
 * to the base's Open, while ShowHeroes fills the row of heads.
 */
namespace Sixfold;

/// <summary>Who a guard is, and whom he has with him.</summary>
[ForScripts]
public sealed class UIExpeditionUserinfo : OpponentCard
{
    const int mostHeads = 6;

    [Child("Panel/Confirm")] Button mFightButton;

    UIScriptBehaviour[] mHeads = [];

    public void OnFight() => onTrigger?.Invoke(ExpeditionEventType.CLICK_FIGHT, Data);

    protected override void CommitData()
    {
        if (mData is not ExpeditionNodeValue node)
            return;
        mFightButton.Text = node.is_beat == 1 ? "已挑战" : "挑战";
        // Only the guard who is next can be fought, neither a beaten nor a later one.
        mFightButton.Usable = node.IsNext;
        Open(node.nickname, node.level, node.fname, node.battle_num, Array.ConvertAll(node.maginfo, static hero => hero.hero_id));
    }

    protected override void ShowHeroes(IReadOnlyList<int> heroes)
    {
        // The heads are made once and used again for each guard; if the template does not load,
        // the next call tries again.
        if (mHeads.Length == 0 && AssetManager.Instace.LoadAtModule("ExpeditionHead", ModuleName.Expedition) is { } template)
            mHeads = [.. Enumerable.Range(0, mostHeads).Select(_ => ScriptManager.AddScript(template.Make(mGrid.Object), nameof(UIExpeditionHead))!)];
        var guards = ((ExpeditionNodeValue)mData!).maginfo;
        for (var i = 0; i < mHeads.Length; i++)
        {
            // With four heroes the last two heads are hidden; a seventh hero would find no head.
            mHeads[i].Object.Active = i < guards.Length;
            if (i < guards.Length)
                mHeads[i].Data = guards[i];
        }
    }
}
