namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>How far a merger field has come.</summary>
public enum MergeState
{
    Catching = 0,
    Started = 1,
    Finished = 2,
    Failed = 3,
}
