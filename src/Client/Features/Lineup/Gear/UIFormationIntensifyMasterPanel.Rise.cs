/*
 * Compares the slot's masters, one number for each page of MasterPage.All, with a snapshot of
 * them, and announces the attributes gained in between.
 */
namespace Sixfold;

// A new master is worth a word.
public sealed partial class UIFormationIntensifyMasterPanel
{
    const float afterFlash = 1.5f;
    const float soon = 0.1f;
    const int fontSize = 24;

    /// <summary>The slot's masters when they were last looked at.</summary>
    int mKnownSlot;
    int[] mKnownMasters = [];

    static int[] MastersOn(int hpos) => Array.ConvertAll(MasterPage.All, page => page.MasterOn(hpos));

    void RememberMasters() => (mKnownSlot, mKnownMasters) = (Slot, MastersOn(Slot));

    /// <summary>Says what has risen since, once.</summary>
    void ReportRise()
    {
        // The old snapshot is read before RememberMasters overwrites it. One of another slot, or
        // an empty one, can't be compared and is only replaced.
        var (isSameSlot, before) = (mKnownSlot == Slot, mKnownMasters);
        RememberMasters();
        if (!isSameSlot || before.Length == 0)
            return;
        var gained = new Dictionary<int, float>();
        for (var i = 0; i < before.Length; i++)
            if (mKnownMasters[i] > before[i])
            {
                var ladder = MasterPage.All[i].Ladder;
                foreach (var (attribute, amount) in ladder.SumOf(mKnownMasters[i]))
                    gained.Raise(attribute, amount);
                // The sum at the old master is taken off, so a rise from 2 to 4 announces SumOf(4)
                // less SumOf(2).
                foreach (var (attribute, amount) in ladder.SumOf(before[i]))
                    gained.Raise(attribute, -amount);
            }

        var lineup = Lineup;
        if (gained.Count > 0)
        {
            var text = "强化大师等级提升\n" + Write(gained, "");
            UpdateManager.GetInstance().DelayCall(() => LabelPopup.Show(text, null, false, fontSize), lineup.isAfterOneKeyIntensify ? afterFlash : soon);
        }

        // The delay above was already chosen by this flag; left set, it would make the next rise
        // wait 1.5 instead of 0.1.
        lineup.isAfterOneKeyIntensify = false;
    }
}
