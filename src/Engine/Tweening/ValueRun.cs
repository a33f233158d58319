namespace Tumbrix.Engine.Tweening;

/// <summary>Moves a property to an end value, from its present value or from a given one.</summary>
sealed class ValueRun : TweenRun
{
    public bool IsRelative;

    Tweenable property = null!;
    object subject = null!;
    Vector4? from;
    Vector4 start;
    Vector4 end;
    bool isShortWay;

    public void Aim(Tweenable property, object subject, Vector4 end, bool isShortWay)
    {
        this.property = property;
        this.subject = subject;
        this.end = end;
        this.isShortWay = isShortWay;
        from = null;
        IsRelative = false;
    }

    public void StartFrom(Vector4 value, bool show)
    {
        from = value;
        if (show && !IsOrphan)
            Write(value);
    }

    public override void Recycle()
    {
        subject = null!;
        Tweens.Return(this);
    }

    protected override void Capture()
    {
        start = from ?? property.Get(subject);
        if (IsRelative)
            end += start;
        else if (isShortWay)
            end -= 360 * Vector4.Round((end - start) / 360);
    }

    protected override void Show(double time, bool loud, int laps)
    {
        var share = Eased(time) + laps;
        Write(share == 1 ? end : start + (end - start) * share);
    }

    void Write(Vector4 value)
    {
        try
        {
            property.Set(subject, value);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Drop();
        }
    }
}
