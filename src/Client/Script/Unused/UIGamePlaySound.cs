/*
 * Turns touches, clicks, showing and hiding into events, and plays the clip when the event is the
 * one chosen in trigger. Hover and press both go through Change, which filters repeats. OnFrame
 * adds a hover-out when a press lands elsewhere after this object was selected. With Custom
 * nothing here plays the clip, so other code must call Play.
 */
namespace Sixfold;

/// <summary>Plays a clip when something happens to its widget, free of the one effect that screens play.</summary>
[ForScripts]
public class UIGamePlaySound : Component, ITouched
{
    public enum Trigger
    {
        OnClick,
        OnMouseOver,
        OnMouseOut,
        OnPress,
        OnRelease,
        Custom,
        OnEnable,
        OnDisable,
    }

    public SoundClip? audioClip;
    public Trigger trigger;
    public float volume = 1;
    public float pitch = 1;

    bool mIsOver;
    bool mIsPressed;
    bool mIsSelected;

    /// <summary>
    /// An object without a button may play; one with a button needs it enabled and usable.
    /// </summary>
    bool CanPlay => Enabled && Object.Get<Button>() is null or { Enabled: true, Usable: true };

    public void Play()
    {
        if (audioClip is not null)
            SoundPlayer.PlayOnce(audioClip, volume, pitch);
    }

    protected override void OnShown()
    {
        if (trigger == Trigger.OnEnable)
            Play();
    }

    protected override void OnHidden()
    {
        if (trigger == Trigger.OnDisable)
            Play();
    }

    protected override void OnClick()
    {
        // Clicks also ask whether sound is on, while showing and hiding play without CanPlay.
        if (trigger == Trigger.OnClick && AudioManager.GetInstance().IsSound && CanPlay)
            Play();
    }

    /// <summary>What was pressed last stays selected until something else is.</summary>
    protected override void OnFrame(float elapsed)
    {
        if (!Object.Stage!.Input.WentDown)
            return;
        // Selected but not pressed this time means that the press went elsewhere, so the selection
        // ends as if the pointer had left.
        if (mIsSelected && !mIsPressed)
            Change(false, Trigger.OnMouseOver, Trigger.OnMouseOut);
        (mIsSelected, mIsPressed) = (mIsPressed, false);
    }

    void ITouched.OnTouch(Touch touch)
    {
        // Kept until OnFrame next sees the input go down, which turns it into the selection.
        mIsPressed |= touch.Kind == TouchKind.Pressed;
        switch (touch.Kind)
        {
            case TouchKind.Entered or TouchKind.Left:
                Change(touch.Kind == TouchKind.Entered, Trigger.OnMouseOver, Trigger.OnMouseOut);
                break;
            case TouchKind.Pressed or TouchKind.Released:
                Change(touch.Kind == TouchKind.Pressed, Trigger.OnPress, Trigger.OnRelease);
                break;
        }
    }

    void Change(bool isOn, Trigger whenOn, Trigger whenOff)
    {
        // Only OnMouseOver and OnPress keep this state: a second "on" without an "off" between
        // them is silent. The out and release triggers aren't filtered.
        if (trigger == whenOn)
        {
            if (isOn == mIsOver)
                return;
            mIsOver = isOn;
        }

        if (CanPlay && trigger == (isOn ? whenOn : whenOff))
            Play();
    }
}
