namespace Tumbrix.Ui.Framework;

/// <summary>A screen whose openings carry properties of one type.</summary>
public abstract class UIScreen<TProps> : UIScreenBase
    where TProps : ScreenPropertiesBase
{
    /// <summary>Those of the current opening, if it has any. A <c>Sample</c> sets them itself.</summary>
    public TProps? Properties
    {
        get => CurrentProperties as TProps;
        protected set => CurrentProperties = value;
    }

    protected internal override bool TryAssignProperties(ScreenPropertiesBase properties) => properties is TProps;
}
