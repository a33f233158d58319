namespace Tumbrix.Ui.Shared;

/// <summary>An on-demand screen whose template is compiled behind the splash, so that the first opening is quick.</summary>
public interface IWarmedAtStart
{
    static virtual bool IsWarmedAtStart => true;
}
