namespace Sixfold.Engine;

/// <summary>What has an alpha that everything below it takes on, too.</summary>
public interface IFading
{
    float Alpha { get; set; }
}
