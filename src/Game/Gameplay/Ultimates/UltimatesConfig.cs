/*
 * Holds the configured ultimates; Find returns the first one with the given id, or null if there
 * is none.
 */
namespace Tumbrix.Gameplay.Ultimates;

public sealed class UltimatesConfig : RemoteConfigs
{
    [ShortKey("C"), Replace]
    public UltimateConfig[] Configs = [];

    public override string MinVersion => "3.3.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    internal UltimateConfig? Find(int ultimateId) => Array.Find(Configs, config => config.Id == ultimateId);
}
