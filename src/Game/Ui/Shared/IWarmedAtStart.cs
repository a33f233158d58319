namespace Tumbrix.Ui.Shared;

/// <summary>An on-demand screen that is still made at its first opening, but whose template is run once behind the splash.</summary>
public interface IWarmedAtStart
{
    static virtual bool IsWarmedAtStart => true;
}
