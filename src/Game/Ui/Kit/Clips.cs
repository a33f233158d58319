namespace Tumbrix.Ui.Kit;

/// <summary>Tracks that animate the opacity, size or position of an element.</summary>
public static class Clips
{
    extension(AnimationClip clip)
    {
        public AnimationClip Fade(Element element, params Pose[] poses)
        {
            var group = element.Ensure<CanvasGroup>();
            return clip.Track(alpha => group.Alpha = alpha, poses);
        }

        public AnimationClip Scale(Element element, params Pose[] poses) =>
            clip.Track(scale => element.Transform.LocalScale = new(scale, scale, 1), poses);

        /// <summary>
        /// Works only on elements with <c>Pin</c>, <c>Straddle</c>, <c>Cover</c> or <c>Free</c>, because the layout places all others.
        /// </summary>
        public AnimationClip MoveX(Element element, params Pose[] poses) =>
            clip.Track(x => element.Box.Position = element.Box.Position with { X = x }, poses);

        /// <summary>
        /// Works only on elements with <c>Pin</c>, <c>Straddle</c>, <c>Cover</c> or <c>Free</c>, because the layout places all others.
        /// </summary>
        public AnimationClip MoveY(Element element, params Pose[] poses) =>
            clip.Track(y => element.Box.Position = element.Box.Position with { Y = y }, poses);
    }
}
