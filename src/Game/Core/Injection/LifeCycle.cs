namespace Tumbrix.Core.Injection;

// What an installer calls on the services it has bound, always in binding order. At the end it disposes those that are IDisposable.

/// <summary>Is started once, after every bound service has been injected.</summary>
public interface IInitializable
{
    void Init();
}

/// <summary>Is called every frame.</summary>
public interface ITickable
{
    void Tick();
}

/// <summary>Is called every frame, after all updates.</summary>
public interface ILateTickable
{
    void LateTick();
}

/// <summary>Is called in every physics step.</summary>
interface IFixedTickable
{
    void FixedTick();
}
