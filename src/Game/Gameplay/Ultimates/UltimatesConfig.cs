namespace Tumbrix.Gameplay.Ultimates;

/// <summary>Every ultimate.</summary>
[NotYet("There is none.")]
public sealed class UltimatesConfig : RemoteConfigs
{
    public UltimateConfig[] Configs = [];

    public override string MinVersion => "1.0.0.0";
}
