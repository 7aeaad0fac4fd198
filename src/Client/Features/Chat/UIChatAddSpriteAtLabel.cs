namespace Sixfold;

/// <summary>The faces and badges in a line of the chat, a little larger than in other texts.</summary>
[ForScripts]
public sealed class UIChatAddSpriteAtLabel : UIAddSpriteAtLabel
{
    protected override string PrefabName => "ChatLabelSprite";

    protected override bool KnowsThings => false;

    protected override float SizeShare => 1.5f;
}
