namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>Whether levels begin with a short scene.</summary>
public sealed class LevelIntroConfig : RemoteConfigs
{
    public bool IsEnabled = true;

    public override string MinVersion => "4.0.0.0";
}
