/*
 * Leads the player through two steps, the choice of a figure and then of a name, and asks the
 * model to create the character. Toggles and swipes both end in SwitchSex, which changes mSex, the
 * two figure fields and the tweens together. ChangeStatus swaps the controls of one step for those
 * of the other. The model answers by events: success remembers the server and goes on to loading,
 * a failed creation or entry shows a message, and a failed login leads back to the login screen.
 */
namespace Sixfold;

/// <summary>Where players without a character make one: first its figure, then its name.</summary>
[ForScripts]
[OnTemplate("Create/CreateModule")]
public sealed class CreateCharacterController : Component
{
    const int male = 1;
    const int female = 2;
    const int longestName = 6;

    [Child("AnchorBottom/Boy")] Toggle mBoy;
    [Child("AnchorBottom/Girl")] Toggle mGirl;
    [Child("AnchorBottom/NextStep")] Button mNextStep;
    [Child("AnchorBottom/Create")] Button mCreate;
    [Child("AnchorBottom/Nickname")] Input mNickname;
    [Child("AnchorTop/Return")] Button mReturn;
    [Child("AnchorTop/Title")] Sprite mTitle;
    [Child("RoleBoy")] Picture mRoleBoy;
    [Child("RoleGirl")] Picture mRoleGirl;
    [Child("DragObject")] SwipeArea mDragObject;

    /// <summary>
    /// Has to agree with mSelectedSex, which OnStart sets to the boy; SwitchSex changes both.
    /// </summary>
    int mSex = male;
    Picture mSelectedSex;
    Picture mUnselectedSex;
    LoginModel mModel;

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<LoginModel>();
        (mSelectedSex, mUnselectedSex) = (mRoleBoy, mRoleGirl);
        mNickname.Submitted.Add(OnSubmitName);
        mBoy.Changed.Add(OnChangeBoy);
        mGirl.Changed.Add(OnChangeGirl);
        mDragObject.Swiped = _ => SwitchToggle();
        this.Observe(mModel, LoginEventType.EnterSucceed, OnEnterSucceed);
        this.Observe(mModel, LoginEventType.EnterFailed, OnFailed);
        this.Observe(mModel, LoginEventType.CreateFailed, OnFailed);
        this.Observe(mModel, LoginEventType.LoginFailed, OnLoginFailed);
        if (Edition.TellsCreation)
            PlatformManager.GetInstance().ExtraFunction("1");
    }

    /// <summary>Where the chosen figure stands beside the other one; alone it has the middle.</summary>
    Vector2 Front => mSelectedSex.Object.Get<Move>() is not { } way ? default : mSex == male ? way.From : way.To;

    public void OnNextStep() => ChangeStatus(false);

    public void OnReturn() => ChangeStatus(true);

    public void OnRandomName() => mNickname.Text = mBoy.IsOn ? RandomName.GetMaleName() : RandomName.GetFemaleName();

    public void OnCreateCharacter() => mModel.DoCreate(mNickname.Text, mSex);

    void OnChangeBoy(Toggle toggle)
    {
        if (toggle.IsOn)
            SwitchSex(mRoleBoy, mRoleGirl);
    }

    void OnChangeGirl(Toggle toggle)
    {
        if (toggle.IsOn)
            SwitchSex(mRoleGirl, mRoleBoy);
    }

    void SwitchToggle()
    {
        // The figure changes through the toggle's Changed handler, which keeps toggle and figure
        // in step.
        var next = mSelectedSex == mRoleBoy ? mGirl : mBoy;
        next.IsOn = true;
    }

    void SwitchSex(Picture selected, Picture unselected)
    {
        // A repeated event for the figure already in front would otherwise start the tweens again.
        if (mSelectedSex == selected)
            return;
        (mSelectedSex, mUnselectedSex) = (selected, unselected);
        selected.Tint = Colour.White;
        selected.Depth = 8;
        unselected.Tint = new Colour(128, 128, 128);
        unselected.Depth = 7;
        // Play and Front read mSex, so it must be set before the tweens start.
        mSex = selected == mRoleBoy ? male : female;
        foreach (var figure in (ReadOnlySpan<SceneObject>)[selected.Object, unselected.Object])
        {
            Play(figure.Get<Grow>());
            Play(figure.Get<Move>());
        }
    }

    /// <summary>Forwards brings the girl to the front, backwards the boy.</summary>
    void Play(Tween? tween)
    {
        if (mSex == male)
            tween?.PlayBackward();
        else
            tween?.PlayForward();
    }

    void ChangeStatus(bool isFigureStep)
    {
        mTitle.Picture = isFigureStep ? "user_select" : "create_name";
        foreach (var part in (ReadOnlySpan<Component>)[mBoy, mGirl, mNextStep, mUnselectedSex, mDragObject])
            part.Object.Active = isFigureStep;
        foreach (var part in (ReadOnlySpan<Component>)[mCreate, mReturn, mNickname])
            part.Object.Active = !isFigureStep;
        // At the name step the figure goes to X 0 and keeps its height; on return it goes to its
        // place in the Move tween, From for the boy and To for the girl.
        Spring.Begin(mSelectedSex.Object, isFigureStep ? Front : Front with { X = 0 });
        // Each visit to the name step fills in a new random name, over whatever stood there.
        if (!isFigureStep)
            OnRandomName();
    }

    void OnSubmitName(Input input)
    {
        // Cuts to six UTF-16 units, or to five when the sixth is the first half of a surrogate
        // pair: five letters and an emoji make seven units, and a cut at six would leave half the
        // emoji.
        if (input.Text.Length > longestName)
            input.Text = input.Text[..(char.IsHighSurrogate(input.Text[longestName - 1]) ? longestName - 1 : longestName)];
    }

    void OnFailed(object? message) => Alert.Show(message as string ?? "");

    /// <summary>Another account or password can only be given at the login.</summary>
    static void OnLoginFailed(object? message) =>
        Alert.Show(message as string ?? "", closeHandler: static _ => GameManager.GetInstance().RetrunLogin());

    void OnEnterSucceed(object? data)
    {
        SavedServers.Remember(mModel);
        ModuleManager.Show(ModuleName.Load);
    }
}
