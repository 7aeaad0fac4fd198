namespace Sixfold;

/// <summary>The keeper of the task board: says something when she is touched, and is silent again after a while.</summary>
public sealed class TaskKeeper : Component
{
    const float speaks = 6;

    [Child("TalkBubble")] SceneObject mTalkBubble;
    [Child("TalkBubble/Label")] Label mTalkLabel;

    public void Say(string text)
    {
        mTalkLabel.Text = text;
        mTalkBubble.Active = true;
        UIDelayCall.Begin(Object, speaks, () => mTalkBubble.Active = false);
    }

    public void OnClickWoman()
    {
        var lines = XmlModel.GetAll<XmlGirlTalk>().SelectMany(static line => Enumerable.Repeat(line.girl_dialogue, Math.Max(0, line.girl_weight))).ToList();
        if (lines.Count > 0)
            Say(lines[Services.Random.Next(lines.Count)]);
    }
}
