namespace Tumbrix.Meta.Revives.Screens;

/// <summary>Chooses between the two layouts of <see cref="SecondChancePopup"/>.</summary>
public sealed class SecondChanceScreenConfig : RemoteConfigs
{
    public bool IsNewUIEnabled;

    /// <summary>The newer layout is for the levels above this one.</summary>
    public int MinLevel;

    public override string MinVersion => "1.0.0.0";
}
