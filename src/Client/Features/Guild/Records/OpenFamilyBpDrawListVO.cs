namespace Sixfold;

/// <summary>The wheel as it stands.</summary>
[ForScripts]
public sealed class OpenFamilyBpDrawListVO
{
    public ActionResult? actionResult;

    /// <summary>Who was lucky, the newest last.</summary>
    public FamilyBpDrawEdListVO[] listvo = [];

    /// <summary>Prizes, clockwise from the top.</summary>
    public FamilyBpDrawListVO[] drawlist = [];
    public int chooseid;

    /// <summary>Prizes that were won, by their ids.</summary>
    public int[] charr = [];
}
