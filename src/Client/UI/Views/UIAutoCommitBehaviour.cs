namespace Sixfold;

/// <summary>The base of popups and panels that keep their own fields and redraw when told.</summary>
[ForScripts]
public class UIAutoCommitBehaviour : Component
{
    /// <summary>Only after the drawing at the start step.</summary>
    public VoidEventHandler? onValidate;

    protected bool mIsStart;
    protected bool mInvalidate;

    protected override void OnStart()
    {
        mIsStart = true;
        Enabled = false;
        Validate();
    }

    public virtual void InvalidNow()
    {
        if (mIsStart)
            CommitData();
        else
            mInvalidate = true;
    }

    public virtual void Validate()
    {
        if (!mInvalidate)
            return;
        mInvalidate = false;
        CommitData();
        onValidate?.Invoke();
    }

    protected virtual void CommitData()
    {
    }
}
