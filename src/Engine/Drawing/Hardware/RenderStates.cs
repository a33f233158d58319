using Microsoft.Xna.Framework.Graphics;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>The few settings of the graphics card that drawing switches between.</summary>
sealed class RenderStates
{
    /// <summary>Marks the pixels of a hole. Masks are never nested this deep.</summary>
    const int Excluded = 255;

    readonly Dictionary<(MaskStep, int), DepthStencilState> stencils = [];
    readonly BlendState unseen = new() { ColorWriteChannels = ColorWriteChannels.None };

    /// <summary>Blends a sixth of the new colour into the colour that is already there.</summary>
    public BlendState Trace { get; } =
        new()
        {
            BlendFactor = new Microsoft.Xna.Framework.Color(42, 42, 42, 42),
            ColorSourceBlend = Blend.BlendFactor,
            AlphaSourceBlend = Blend.BlendFactor,
            ColorDestinationBlend = Blend.InverseBlendFactor,
            AlphaDestinationBlend = Blend.InverseBlendFactor,
        };

    public RasterizerState Clipped { get; } = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    /// <summary>How textures are sampled. OpenGL uses no mip level beyond <c>MaxMipLevel</c>.</summary>
    public SamplerState Sampler { get; } =
        new()
        {
            AddressU = TextureAddressMode.Clamp,
            AddressV = TextureAddressMode.Clamp,
            Filter = TextureFilter.Linear,
            MaxMipLevel = Bitmaps.Halvings,
        };

    public BlendState BlendFor(MaskStep step) => step is MaskStep.Include or MaskStep.Exclude ? unseen : BlendState.AlphaBlend;

    /// <summary>The stencil counts the masks around each pixel, or holds <see cref="Excluded"/> in a hole.</summary>
    public DepthStencilState StencilFor(MaskStep step, int depth)
    {
        if (stencils.TryGetValue((step, depth), out var state))
            return state;
        return stencils[(step, depth)] = new DepthStencilState
        {
            DepthBufferEnable = false,
            DepthBufferWriteEnable = false,
            StencilEnable = step != MaskStep.None,
            StencilFunction = step == MaskStep.Exclude ? CompareFunction.Always : CompareFunction.Equal,
            ReferenceStencil = step == MaskStep.Exclude ? Excluded : depth,
            StencilPass = step switch
            {
                MaskStep.Include => StencilOperation.Increment,
                MaskStep.Exclude => StencilOperation.Replace,
                _ => StencilOperation.Keep,
            },
        };
    }
}
