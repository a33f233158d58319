/*
 * Corrects stored times when OnGetTimeFromServerSignal fires, when a merge completes and when the
 * game state becomes Waiting. Init connects BringBack to these three events, so the injected
 * members must be set before it runs. BringBack goes through the records that PlayerDataManager
 * holds in memory, and FieldsOf tells it which fields of a class to look at. It changes late
 * values in place through reflection, goes down into lists of rows, and saves just the records
 * that it has changed.
 */
using System.Collections;
using System.Reflection;

namespace Tumbrix.Foundations.Save;

/// <summary>Sets times marked with <see cref="MomentAttribute"/> to now if a wrong clock has put them more than a day ahead.</summary>
public sealed class FutureMoments : IInitializable
{
    static readonly Dictionary<Type, FieldInfo[]> fields = [];

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    public void Init()
    {
        signalHub.Get<OnGetTimeFromServerSignal>().AddListener(BringBack);
        dataServerManager.OnMergeCompleted += BringBack;
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Waiting)
            BringBack();
    }

    void BringBack()
    {
        // The device's clock may be wrong, so a server first gets some seconds to tell the time.
        if (!timeManager.IsCached)
            return;
        // Rounded down, because Convert.ChangeType would turn 1000.6 into 1001 for an integer
        // field, which is ahead of now.
        var now = Math.Floor(timeManager.DateTime.ToUnixTimestamp());
        foreach (var record in playerDataManager.All.Where(record => BringBack(record, now)))
            playerDataManager.Save(record.GetType());
    }

    static bool BringBack(object owner, double now)
    {
        // Collected with |= rather than ||, which would skip the remaining rows after the first
        // changed one.
        var hasChanged = false;
        foreach (var field in FieldsOf(owner.GetType()))
            if (field.GetValue(owner) is IList rows)
                foreach (var row in rows)
                    hasChanged |= BringBack(row, now);
            else if (((IConvertible)field.GetValue(owner)!).ToDouble(null) > now + TimeSpan.SecondsPerDay)
            {
                // With now at 1,000,000, a time of 1,086,400 stays and 1,086,401 becomes
                // 1,000,000. SetValue doesn't accept a double for a long field, so the value is
                // first converted to the field's type.
                field.SetValue(owner, Convert.ChangeType(now, field.FieldType, null));
                hasChanged = true;
            }
        return hasChanged;
    }

    /// <summary>The fields marked with <see cref="MomentAttribute"/>, and the lists whose rows have such fields.</summary>
    static FieldInfo[] FieldsOf(Type type) =>
        fields.TryGetValue(type, out var found)
            ? found
            : fields[type] = [
                .. SaveContracts
                    .StoredFields(type)
                    .Where(field =>
                        field.IsDefined(typeof(MomentAttribute))
                        || (
                            field.FieldType is { IsGenericType: true, GenericTypeArguments: [{ IsClass: true } row] } list
                            && list.GetGenericTypeDefinition() == typeof(List<>)
                            && SaveContracts.StoredFields(row).Any(part => part.IsDefined(typeof(MomentAttribute)))
                        )
                    ),
            ];
}
