/*
 * Connects the designs with the asset addresses and lists them for spawning. Find makes templates
 * on demand, and each copy gets a new FxRecipe. The two databases divide the designs by Kind:
 * plain ones go to FxDatabase with their template, all others to FxPoolDatabase with only their
 * address.
 */
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Fx.Designs;

/// <summary>Gives every effect design a template at the address "Effects/Id".</summary>
[Templates]
public static class FxTemplates
{
    const string Folder = "Effects";

    /// <summary>
    /// Gives null for a name that isn't an FxEnum value and for a value without a design.
    /// </summary>
    [Shelf(Folder)]
    public static Template? Find(string name) =>
        !Enum.TryParse(name, out FxEnum id) || !FxDesigns.All.TryGetValue(id, out var design) ? null
        : design.Kind == FxKind.Plain ? new Template<SceneObject>(name, root => new FxRecipe(design, root).BuildPlain())
        : new Template<FxObject>(name, root => new FxRecipe(design, root).Build(id));

    [Address(nameof(FxDatabase))]
    public static FxDatabase Plain() =>
        new()
        {
            FXList =
            [
                .. from effect in FxDesigns.All
                where effect.Value.Kind == FxKind.Plain
                select new FxGameObjectItem(effect.Key, Assets.Get<Template>(AddressOf(effect.Key))!, effect.Value.Pool),
            ],
        };

    [Address(nameof(FxPoolDatabase))]
    public static FxPoolDatabase Pooled() =>
        new()
        {
            Entries = [.. from effect in FxDesigns.All where effect.Value.Kind != FxKind.Plain select EntryOf(effect.Key, effect.Value)],
        };

    /// <summary>
    /// Must begin with the folder of Find's shelf, or the databases would point to addresses that
    /// Find doesn't serve.
    /// </summary>
    public static string AddressOf(FxEnum id) => $"{Folder}/{id}";

    static FxPoolEntry EntryOf(FxEnum id, FxDesign design) =>
        new()
        {
            Type = id,
            Identifier = id.ToString(),
            Address = AddressOf(id),
            PreallocateCount = design.Pool,
            Need = design.Need,
            SimilarSpawns = design.SimilarSpawns,
        };
}
