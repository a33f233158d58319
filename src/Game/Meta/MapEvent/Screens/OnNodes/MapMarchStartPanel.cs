/*
 * Builds the panels that offer an attack on an outpost or a mine. Refresh in the base class sets
 * Node and calls Show, and RefreshByState calls Show again, so owner, power, march time and
 * forecast are read anew from the state each time. Content is sealed and takes its first row from
 * the virtual Headline, which lets the mine panels add an icon and a help button while they keep
 * the rest of the layout.
 */
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens.OnNodes;

/// <summary>Shows an outpost's owner, the power of the owner's army, and how an attack would end.</summary>
class MapMarchStartPanel : WorldEnergyPanelBase
{
    Picture avatarImage = null!;
    Picture armyImage = null!;
    Label nameText = null!;
    Label armyPowerText = null!;
    Label forecastText = null!;
    Countdown timerText = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    public override int EnergyPrice => Config.OutpostMarchEnergyPrice;

    /// <summary>A rival may conquer the outpost while the panel is open.</summary>
    public override void RefreshByState(MapEventSimulationState state) => Show(state);

    protected virtual Element Headline() => Strong("MAP_OUTPOST");

    protected sealed override Element Content() =>
        Column(
                Headline(),
                Card(
                    avatarImage = Icon("map/outpost", 120),
                    Column(
                            nameText = Strong().Verbatim(),
                            Row(armyImage = Icon("map/flag", 60), Icon("currency/army", 60), armyPowerText = Strong()).Gaps(6)
                        )
                        .Gaps(0)
                        .Grow()
                ),
                Row(forecastText = Strong(), timerText = Countdown()),
                MarchPush("MAP_ATTACK")
            )
            .Gaps(14);

    protected override void Show(MapEventSimulationState state)
    {
        var owner = state.OwnerOf(Node.Id);
        avatarImage.Sprite = owner.IsNeutral ? "map/flag" : mapPeople.AvatarOf(owner);
        // A neutral owner already has the flag as its large picture, so the small coloured flag
        // beside the army power is hidden.
        armyImage.IsShown = !owner.IsNeutral;
        armyImage.Color = mapPeople.ColorOf(owner);
        nameText.Text = mapPeople.NameOf(owner);
        armyPowerText.Text = owner.ArmyPower.ToLine();
        timerText.Show(MarchDuration(state));
        // A prediction that is neither Win nor Lose falls through to the yellow, even forecast,
        // and so would a value added to the enum later.
        var (key, colour) = state.GetAttackPrediction(Node.Id) switch
        {
            MarchOutcomePrediction.Win => ("MAP_FORECAST_WIN", Green),
            MarchOutcomePrediction.Lose => ("MAP_FORECAST_LOSE", Red),
            _ => ("MAP_FORECAST_EVEN", Yellow),
        };
        forecastText.Say(key).Tint(colour);
    }
}

/// <summary>The panel over a mine: the panel of an outpost, with a button that explains what the mine yields.</summary>
abstract class MapMarchMineStartPanel(OutpostType type, string icon, string titleKey, string helpKey) : MapMarchStartPanel
{
    Button helpButton = null!;
    /// <summary>
    /// Show rewrites this on each refresh. The button's lambda reads the field at the moment of the
    /// tap, so it explains the latest values.
    /// </summary>
    string help = "";

    protected override Element Headline() =>
        Row(Icon(icon, 72), Strong(titleKey), helpButton = IconPush(Neutral, "ui/question", 84).OnTap(() => Explain(helpButton, help)))
            .Gaps(12);

    /// <summary>
    /// Replaces the base's usual outpost in the gallery with a mine of this type.
    /// </summary>
    private protected override NodeInfo SampleNode(SampleMap map) => map.Outpost(type);

    protected override void Show(MapEventSimulationState state)
    {
        base.Show(state);
        // The claim amount and the time to the next claim are formatted into fixed text here, so
        // the time in the help stands still until the next refresh.
        var yield = state.GetSpecialOutpostClaimRewardAmount(Node.Id).Amount;
        help = Localization.Format(helpKey, yield.ToLine(), state.GetNextClaimTimerForSpecialOutpost(Node.Id).ToPrettyTimeFormat());
    }
}

sealed class MapMarchDiamondsStartPanel()
    : MapMarchMineStartPanel(OutpostType.DiamondMine, "currency/diamond", "MAP_DIAMOND_MINE", "MAP_DIAMOND_MARCH_INFO");

sealed class MapMarchMetalsStartPanel()
    : MapMarchMineStartPanel(OutpostType.MetalMine, "currency/metal", "MAP_METAL_MINE", "MAP_METAL_MARCH_INFO");
