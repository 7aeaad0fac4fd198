namespace Sixfold;

/// <summary>Collects the names of parts that need redrawing and draws them together in the next frame.</summary>
[ForScripts]
public class UIVlidateBehaviour : Component
{
    protected bool mIsStart;
    protected bool mInvalidate;
    protected readonly HashSet<string> mValidateMap = [];

    protected override void OnStart()
    {
        mIsStart = true;
        if (mInvalidate)
            Validate();
    }

    protected override void OnFrame(float elapsed) => Validate();

    public void Invalidate(string name)
    {
        mValidateMap.Add(name);
        mInvalidate = true;
        Enabled = true;
    }

    /// <summary>Whether this part was named since the last drawing.</summary>
    public bool IsInvalid(string name) => mValidateMap.Contains(name);

    public void Validate()
    {
        if (!mIsStart || !mInvalidate)
            return;
        mInvalidate = false;
        Enabled = false;
        CommitData();
        mValidateMap.Clear();
    }

    protected virtual void CommitData()
    {
    }
}
