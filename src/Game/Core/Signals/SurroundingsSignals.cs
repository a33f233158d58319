using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Core.Signals;

/// <summary>The floor's health reached zero, but the floor hasn't collapsed yet.</summary>
public sealed class FloorPreDestroyedSignal : ASignal;

/// <summary>The floor gives way under the cannon.</summary>
public sealed class FloorCannonFallSignal : ASignal;

/// <summary>The floor's collapse is over.</summary>
public sealed class FloorDestroyedSignal : ASignal;

/// <summary>Carries the tutorial's panel and its arrow.</summary>
public sealed class DestroyableFloorIntroTutorialStartedSignal : ASignal<Transform, Transform>;

public sealed class DestroyableFloorIntroTutorialFinishedSignal : ASignal;

public sealed class ChangeThemeSignal : ASignal<ThemeInfo>;
