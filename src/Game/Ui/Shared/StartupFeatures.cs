using Tumbrix.Meta.Store.Screens;

namespace Tumbrix.Ui.Shared;

/// <summary>Keeps shut what leads to a feature that is not built.</summary>
[NotYet("The store is not built.")]
static class StartupFeatures
{
    /// <summary>The shop and the items tab. It has no switch: what leads there stays locked until <see cref="StorePanel"/> is built.</summary>
    public static bool Store => false;
}
