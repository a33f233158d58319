/*
 * Declares the bindings of the core services as a table, one row each, with distinct numbers in
 * ascending order. Some rows carry more: PlayerDataManager runs PreInit before the language is
 * chosen, UserQualityManager depends on its config being enabled, and Localization is taken from
 * its static Instance instead of being created here.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Core.Boot;

sealed class CoreBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<NakamaServer>(1),
        New<DataServerManager>(3),
        New<ServerManager>(4),
        New<GameReloadManager>(5),
        New<PlayerDataManager>(11).Then(store => store.PreInit()).Then(Localization.ChooseLanguage),
        New<DataMigration>(12),
        New<InputInactivityManager>(15),
        Data<EnumMappings>(18),
        New<StatManager>(24),
        New<PlaytimeManager>(25),
        New<AnalyticsManager>(26),
        New<FormulaCalculator>(49),
        New<GameStateManager>(153),
        New<GameUIStates>(154),
        New<AudioManager>(163),
        New<PauseController>(169),
        InScene<SplashScreenController>(198),
        New<UserQualityManager>(207).When<UserQualityConfig>(c => c.IsEnabled),
        Made(213, () => Localization.Instance),
        New<FutureMoments>(217),
        Config<GameCoreConfig>(218),
        New<GameEndReport>(242),
        New<DeveloperAids>(243),
    ];
}
