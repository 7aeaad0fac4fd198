namespace Sixfold;

/// <summary>Behind the question marks of popups about things.</summary>
static class ThingHelp
{
    /// <param name="kind">Of things, as the texts name it.</param>
    public static void Show(int kind)
    {
        foreach (var text in XmlModel.GetAll<XmlDropDec>())
            if (text.main_type == kind)
                Alert.Show(text.explain, "提示");
    }
}
