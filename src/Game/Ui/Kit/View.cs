namespace Tumbrix.Ui.Kit;

/// <summary>
/// A screen, popup or row whose layout is its own <see cref="Sketch"/>. Most views are made by <see cref="Views"/>, <c>Insert</c>
/// or <c>Repeat</c>.
/// </summary>
public abstract class View : Element
{
    /// <summary>Whether the view covers its parent. Otherwise it is as large as its sketch.</summary>
    public virtual bool IsFullScreen => false;

    /// <summary>Fills the view with made-up data for the gallery.</summary>
    public virtual void Sample() { }

    /// <summary>Prepares the view for the gallery.</summary>
    public virtual void Exhibit() => Sample();

    /// <summary>Builds the view's elements and assigns them to fields. This runs once, before the services are injected.</summary>
    protected abstract Element Sketch();

    internal void Build()
    {
        Object.Add<StackGroup>().StretchesChildren = true;
        if (IsFullScreen)
            Box.Stretch();
        else
            Object.Add<ContentFitter>();
        using (Workbench.On(Transform))
            Sketch();
        BoundFields.NameElements(this);
    }
}
