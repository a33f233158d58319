namespace Tumbrix.Core.Injection;

// An installer calls these methods on the services that it has bound, in the order of their binding. When the installer is destroyed,
// it also disposes the services that are IDisposable.

/// <summary>Is started after every bound service has been injected.</summary>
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
