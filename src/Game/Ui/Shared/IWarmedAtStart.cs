namespace Tumbrix.Ui.Shared;

/// <summary>An on-demand screen whose code can be compiled at the start, so that the screen opens quickly the first time.</summary>
public interface IWarmedAtStart
{
    static virtual bool IsWarmedAtStart => true;
}
