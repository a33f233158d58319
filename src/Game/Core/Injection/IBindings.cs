namespace Tumbrix.Core.Injection;

/// <summary>
/// The services of one feature. Every class that implements this interface is found automatically. Services are injected, started and
/// ticked in the order of their row numbers. A service whose <c>Init</c> needs another service to be started must have the higher number.
/// Each number is used only once.
/// </summary>
interface IBindings
{
    Binding[] Rows();
}
