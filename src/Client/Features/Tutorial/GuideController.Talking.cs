namespace Sixfold;

/// <summary>Heroes who talk, words and darkness: all that only wants to be looked at.</summary>
public sealed partial class GuideController
{
    const string ownName = "0";

    [Child("Black")] Sprite mBlack;
    [Child] SoundPlayer mAudio;

    /// <summary>A line of the table. It goes on with the next touch anywhere, or at once when there is no such line.</summary>
    public void CreateTalker(int teachID)
    {
        if (XmlModel.Get<XmlTeach>(teachID) is not { } row)
        {
            NextAction();
            return;
        }

        var speaker = (row.Speaker(mUser.sex) ?? "").Split(',');
        var hero = int.TryParse(speaker.ElementAtOrDefault(2), out var id) ? id : 0;
        ShowTalker(hero, speaker.ElementAtOrDefault(1) == ownName ? mUser.nickname : "", TableText.Lines(row.dialogue), speaker[0] == "L" ? GuideTalker.Type.Left : GuideTalker.Type.Right, row.shake == 1, row.dark == 1);
        PlaySound(row.Voice(mUser.sex));
    }

    public void ShowTalker(int heroID, string name, string msg, int type, bool shake, bool dark)
    {
        var hero = XmlModel.Get<XmlHero>(heroID);
        HideHole();
        mTalker.Show(hero?.body_img ?? "", name.Length > 0 ? Label.LiteralLine(name) : hero?.name ?? "", msg, type, shake, dark);
        AddClick(NextAction);
    }

    /// <summary>One voice at a time; without a name there is silence.</summary>
    public void PlaySound(string? name)
    {
        if (!AudioManager.GetInstance().IsSound)
            return;
        mAudio.Stop();
        if (string.IsNullOrEmpty(name))
            return;
        mAudio.Clip = AssetManager.Instace.LoadAudioClip(AssetURI.GetAudioPath(ModuleName.Guide, name));
        mAudio.Play();
    }

    public void HideTalker()
    {
        mAudio.Stop();
        mTalker.Hide();
        HideHole();
        mTouch.Enabled = false;
    }

    /// <summary>Plays a text's own clip "GuideText", and goes on half a second after it.</summary>
    public void ShowText(string name)
    {
        const float rest = 0.5f;
        const string clip = "GuideText";
        if (Load(name)?.Make(Object) is not { } text)
        {
            NextAction();
            return;
        }

        var clips = text.Get<Clips>();
        clips?.Start(clip);
        UIDelayCall.Begin(text, (clips?.LengthOf(clip) ?? 0) + rest, () =>
        {
            text.Destroy();
            NextAction();
        });
    }

    /// <summary>Darkens the picture, or lights it up again, and goes on; without a time it is dark at once, and somebody else goes on.</summary>
    public void ShowBlackBackground(float time, bool invert)
    {
        mTouch.Enabled = true;
        var black = mBlack.Object;
        if (!black.Active)
            mBlack.Alpha = invert ? 1 : 0;
        black.Active = true;
        if (time <= 0)
        {
            mBlack.Alpha = invert ? 0 : 1;
            return;
        }

        Fade.Begin(black, time, invert ? 0 : 1).Ended.AddOnce(() =>
        {
            black.Active = !invert;
            NextAction();
        });
    }

    /// <summary>Writes a line under the opening pictures.</summary>
    void Tell(int teachID)
    {
        var row = XmlModel.Get<XmlTeach>(teachID);
        mAnimation.Live()?.ShowSubtitle(row?.dialogue ?? "");
        PlaySound(row?.Voice(mUser.sex));
    }

    /// <summary>Tells what has opened: the feature whose guide this is, or another one.</summary>
    void Announce(string? feature = null)
    {
        HideTalker();
        mPopup.onClose = NextAction;
        if (feature is not null)
            mPopup.NewData = feature;
        else if (mModel.Open is { } opened)
            mPopup.Data = opened;
        else
            NextAction();
    }

    /// <summary>Tells of one more feature, if it is as new as the one whose guide this is; else the guide is over.</summary>
    void AnnounceIfNew(string feature)
    {
        if (IsNew(feature))
            Announce(feature);
        else
            End();
    }

    void JumpIfNew(string feature, int step)
    {
        if (IsNew(feature))
            JumpAction(step);
        else
            End();
    }

    bool IsNew(string feature) => XmlModel.Get<XmlOpenConditions>(feature)?.open_point == mModel.Open?.open_point;

    void ClearScreen()
    {
        HideTalker();
        mPopup.Object.Active = false;
        mAnimation.Live()?.Object.Active = false;
        mBlack.Object.Active = false;
    }
}
