/*
 * Registers the scene's player, copied from the template at CutSceneAddress, and its manager, both
 * under the same config condition, IsEnableWithVodiz.
 */
using Tumbrix.Gameplay.Cannon;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Core.Intro;

sealed class IntroBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Copy<InitialIntroCutScenePlayer>(221, IntroTemplates.CutSceneAddress).When<CannonAsCharacterConfig>(c => c.IsEnableWithVodiz),
        New<InitialIntroCutSceneManager>(222).When<CannonAsCharacterConfig>(c => c.IsEnableWithVodiz),
    ];
}
