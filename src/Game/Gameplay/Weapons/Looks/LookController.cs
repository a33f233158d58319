/*
 * Keeps one look mounted on a cannon and decides how each request replaces it. SetCurrent remounts
 * the current look, switches to or from the ultimate's look, or loads a new one. A loaded look
 * passes through Make, SwapTo and Mount, and the old one is destroyed; Exchange only hides the old
 * one, so it can return. Loads and delayed steps may finish late, so they check latestRequest,
 * activeUltimate or Current before acting.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Wreckage;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Weapons.Looks;

/// <summary>Swaps the looks of a cannon's weapon or wheels, and keeps the look of the equipped ultimate ready.</summary>
public abstract class LookController<TLook> : Component
    where TLook : CannonLook
{
    [Given]
    public CannonController CannonController = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly WeaponsPrefabsCollection weaponsPrefabsCollection = null!;

    /// <summary>
    /// The ultimate already passed to InitUltimateView. While it is null, each mount looks for an
    /// equipped one again.
    /// </summary>
    UltimateItem? activeUltimate;
    int latestRequest;

    protected TLook? Current
    {
        // A destroyed look reads as null, so DestroyView needn't clear the property.
        get => field.IsAlive() ? field : null;
        private set;
    }

    protected TLook? Ultimate
    {
        get => field.IsAlive() ? field : null;
        private set;
    }

    /// <summary>The look that waits while the look of the ultimate is shown.</summary>
    protected TLook? NonUltimate { get; private set; }
    protected CannonExplodeController? Explosion => CannonController.CannonExplodeController;
    protected abstract Transform Holder { get; }

    protected override void OnCreate()
    {
        SignalHub.Get<ChangeCurrentItem>().AddListener(ChangeCurrentItem, this);
        Explosion?.RestoreCannon += OnRestore;
    }

    protected override void OnDestroy() => Explosion?.RestoreCannon -= OnRestore;

    /// <summary>Shows the current look in the colours of a tier, counted from 0.</summary>
    internal void SetTier(int tier)
    {
        // Returning for an unchanged tier keeps Show from replaying the entrance.
        if (Current is not { } look || look.Tier == tier)
            return;
        look.SetTier(tier);
        look.Show();
    }

    /// <summary>Loads the look of the equipped ultimate in advance, and keeps it hidden.</summary>
    internal void PrepareUltimate(string? id)
    {
        if (string.IsNullOrWhiteSpace(id) || id == WeaponsPrefabsCollection.DefaultViewId)
            return;
        // Remembered so that a load which finishes after the equipped item has changed is dropped.
        // The checks come before Make, which would already place a copy in the holder.
        var wantedFor = activeUltimate;
        Load(immediate: false, () =>
        {
            if (activeUltimate != wantedFor || Ultimate is not null || Make(id) is not { } look)
                return;
            look.Object.IsActive = false;
            Ultimate = look;
        });
    }

    protected abstract string AddressIn(WeaponPrefabInfo info);

    protected abstract void InitUltimateView(IMainWeaponController weapon);

    /// <summary>Called each time a look is mounted, even if it was the current look before.</summary>
    protected virtual void OnMounted(TLook look) { }

    /// <summary>Called when the cannon's parts begin to return to their places.</summary>
    protected virtual void OnRestore()
    {
        foreach (var part in Current?.StartDisabledParts ?? [])
            part.IsActive = false;
    }

    /// <summary>Mounts a look, then calls back. A later request cancels a request that is still loading.</summary>
    protected void SetCurrent(string id, bool immediate, Action? callback)
    {
        // Counted even when nothing needs loading. If request 4 is loading and request 5 remounts
        // the current look, 4 no longer matches and ends without its callback.
        int request = ++latestRequest;
        // Resolved before the comparisons, because looks carry the resolved id.
        id = WeaponsPrefabsCollection.ViewIdFor(CannonController.CannonModel.Type, id);
        if (Current?.Id == id)
            Mount(Current);
        else if (Ultimate?.Id == id)
            ShowUltimate(Ultimate);
        else if (NonUltimate is { } waiting)
            LeaveUltimate(waiting);
        else
        {
            Load(immediate, Swap);
            return;
        }
        // Reached only by the branches that mount at once; a load calls back from Swap.
        callback?.Invoke();

        void Swap()
        {
            // An unknown id falls back to the default look. If that can't be made either, the old
            // look stays and the callback isn't run.
            if (request != latestRequest || (Make(id) ?? Make(WeaponsPrefabsCollection.DefaultViewId)) is not { } next)
                return;
            // SwapTo must run before Mount, because it takes the outgoing look from Current, which
            // Mount overwrites.
            SwapTo(next, immediate);
            Mount(next);
            callback?.Invoke();
        }
    }

    void Load(bool immediate, Action then)
    {
        if (immediate)
            then();
        else
            After(0, then);
    }

    void After(float seconds, Action action) => Tween.After(seconds, action).OnRealTime().TiedTo(Object);

    TLook? Make(string id)
    {
        if (weaponsPrefabsCollection.Find(id) is not { } info || Assets.Get<Template>(AddressIn(info)) is not { } template)
        {
            Log.Warning($"There is no weapon look {id}.");
            return null;
        }
        var look = template.CopyObject(Holder).Get<TLook>();
        // Init gives the look the id that SetCurrent compares later.
        look?.Init(info);
        look?.ResetState();
        return look;
    }

    void SwapTo(TLook next, bool immediate)
    {
        var previous = Current;
        previous?.Hide();
        // The incoming look's overlap takes precedence over the outgoing look's gap. With an
        // overlap of 0.2, the new look appears at once and the old one is destroyed 0.2 seconds
        // later.
        if (!immediate && previous is not null && next.Transition is { IsEnabled: true, HidePreviousDelay: > 0 and var overlap })
        {
            next.Show();
            After(overlap, () => DestroyView(previous));
        }
        else if (!immediate && previous?.Transition is { IsEnabled: true, ShowNextDelay: > 0 and var gap })
        {
            // Shows Current rather than the captured look, since another swap may have been made
            // during the gap.
            After(gap, () =>
            {
                DestroyView(previous);
                Current?.Show();
            });
        }
        else
        {
            DestroyView(previous);
            next.Show();
        }
    }

    void Mount(TLook look)
    {
        // Needs the outgoing look, so it runs before Current changes. Remounting the same look
        // skips it and leaves its parts registered.
        if (look != Current)
            RefreshExplodeParts(Current, look);
        Current = look;
        look.CurrentCannonView = CannonController.View;
        look.CannonModel = CannonController.CannonModel;
        CannonController.View.AddSpriteRenderers(look.SpriteRenderers);
        look.TryInitSkinSelector();
        OnMounted(look);
        // Reads the cannon model through Current, so both must be assigned first.
        CheckActiveUltimates();
    }

    void ShowUltimate(TLook ultimate)
    {
        // Saved before Exchange mounts the ultimate. SetCurrent checks Current first, so the
        // ultimate itself can't end up here.
        NonUltimate = Current;
        Exchange(ultimate, Current?.Transition.ShowNextDelay ?? 0);
    }

    void LeaveUltimate(TLook waiting)
    {
        NonUltimate = null;
        Exchange(waiting, Ultimate?.Transition.HidePreviousDelay ?? 0);
    }

    /// <summary>Swaps two looks without destroying either.</summary>
    void Exchange(TLook next, float overlap)
    {
        var previous = Current;
        previous?.Hide();
        // A prepared ultimate is inactive until now, as is a look that was left earlier.
        next.Object.IsActive = true;
        Mount(next);
        next.Show();
        After(overlap, () =>
        {
            // Switching back within the overlap makes the previous look current again, and it must
            // then stay active.
            if (previous.IsAlive() && previous != Current)
                previous.Object.IsActive = false;
        });
    }

    void DestroyView(TLook? look)
    {
        // A null or destroyed look is skipped, so a repeated delayed call does nothing.
        if (!look.IsAlive())
            return;
        // Parts and renderers are released while the object still exists, so the cannon doesn't
        // hold on to destroyed ones.
        RefreshExplodeParts(look, null);
        look.CurrentCannonView?.ClearRenderers(look.SpriteRenderers);
        look.ResetState();
        look.Object.Destroy();
    }

    void RefreshExplodeParts(TLook? previous, TLook? next)
    {
        if (Explosion is not { } explosion)
            return;
        foreach (var part in previous?.Parts ?? [])
        {
            // Put back before it is removed, because the explosion can't return a part it no
            // longer tracks.
            explosion.RestorePartImmediately(part);
            explosion.RemovePart(part);
        }
        explosion.RemoveHideElements(previous?.ExplodeDisabledParts ?? []);

        // These parts are the visible weapon or wheels, so they stay visible after they have flown back.
        foreach (var part in next?.Parts ?? [])
            explosion.AddPart(part, autoRestore: true, autoHide: false);
        explosion.AddHideElements(next?.ExplodeDisabledParts ?? []);
    }

    void ChangeCurrentItem(ItemType itemType)
    {
        if (itemType != ItemType.Ultimate)
            return;
        // The waiting look is mounted first, so the ultimate destroyed below is no longer the
        // current one. activeUltimate is cleared only after that; otherwise this mount would
        // already pick up the new item.
        if (NonUltimate is { } waiting)
            LeaveUltimate(waiting);
        activeUltimate = null;
        DestroyView(Ultimate);
        CheckActiveUltimates();
    }

    void CheckActiveUltimates()
    {
        // With no current look the type is null, which also ends the check here.
        if (activeUltimate is not null || Current?.CannonModel?.Type != CannonType.Main)
            return;
        activeUltimate = itemsManager.GetEquippedItem<UltimateItem>();
        if (activeUltimate is not null)
            InitUltimateView(weaponsManager.GetWeaponController(activeUltimate.UltimateData.UltimateId));
    }
}
