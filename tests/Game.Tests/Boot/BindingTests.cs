namespace Tumbrix.Game.Tests.Boot;

public class BindingTests : EngineTest
{
    [Fact]
    public void AMissingDataAssetIsLoggedAndBoundEmpty()
    {
        Install(Binding.Asset<CodedAsset>(1), Binding.Data<FiledAsset>(2));

        Assert.NotNull(ProjectContext.Container.Find<CodedAsset>());
        Assert.NotNull(ProjectContext.Container.Find<FiledAsset>());
        Assert.Collection(TakeErrors(), error => Assert.Contains("CodedAsset", error), error => Assert.Contains("FiledAsset", error));
    }

    [Fact]
    public void AConfigurationIsBoundAsTheObjectThatTheRegistryHolds()
    {
        Install(Binding.Config<LevelIntroConfig>(1));

        Assert.Same(new RemoteConfigsManager().LevelIntroConfig, ProjectContext.Container.Get<LevelIntroConfig>());
    }

    [Fact]
    public void ARowThatIsSwitchedOffIsNeitherMadeNorPrepared()
    {
        Install(Binding.Copy<CodedAsset>(1, "Nowhere").When(() => false).Then(_ => Log.Error("prepared")));

        Assert.Null(ProjectContext.Container.Find<CodedAsset>());
    }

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
