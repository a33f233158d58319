namespace Tumbrix.Core.Injection;

/// <summary>
/// The services of one feature. The class is found automatically. Services are injected, started and ticked from the lowest row up, so
/// one whose <c>Init</c> needs another's has the higher number. A new service takes any row that no feature uses.
/// </summary>
interface IBindings
{
    Binding[] Rows();
}
