/*
 * Checks how rows of Binding fill the project container: a missing asset, a shared configuration
 * and a row that is switched off. Install puts the rows into a RowInstaller on a scene object, and
 * the tests then look the types up in ProjectContext.Container.
 */
using Tumbrix.Ui.LevelFlow.Intro;

namespace Tumbrix.Game.Tests.Boot;

public sealed class BindingTests : EngineTest
{
    [Fact]
    public void A_missing_data_asset_is_logged_and_bound_empty()
    {
        Install(Binding.Asset<CodedAsset>(1), Binding.Data<FiledAsset>(2));

        Assert.NotNull(ProjectContext.Container.Find<CodedAsset>());
        Assert.NotNull(ProjectContext.Container.Find<FiledAsset>());
        Assert.Collection(TakeErrors(), error => Assert.Contains("CodedAsset", error), error => Assert.Contains("FiledAsset", error));
    }

    [Fact]
    public void A_configuration_is_bound_as_the_object_that_the_registry_holds()
    {
        Install(Binding.Config<LevelIntroConfig>(1));

        // Compares references, not contents: even a newly made manager has to hand out the very
        // object that was bound.
        Assert.Same(new RemoteConfigsManager().LevelIntroConfig, ProjectContext.Container.Get<LevelIntroConfig>());
    }

    [Fact]
    public void A_row_that_is_switched_off_is_neither_made_nor_prepared()
    {
        // The callback in Then would log an error if the row were prepared in spite of its
        // condition.
        Install(Binding.Copy<CodedAsset>(1, "Nowhere").When(() => false).Then(_ => Log.Error("prepared")));

        Assert.Null(ProjectContext.Container.Find<CodedAsset>());
    }

    /// <summary>
    /// Nobody waits for the task. Setup has no waiting of its own, and the tests read the container
    /// right after this call.
    /// </summary>
    static void Install(params Binding[] rows) => new SceneObject("Installer").Add<RowInstaller>(it => it.Rows = rows).Install().Forget();

    sealed class CodedAsset;

    sealed class FiledAsset;

    sealed class RowInstaller : Installer
    {
        public Binding[] Rows = [];

        protected override Task Setup()
        {
            Array.ForEach(Rows, row => row.BindTo(this));
            return Task.CompletedTask;
        }
    }
}
