/*
 * Pairs GLSL bodies for shade() with the defaults of their parameters. Colours go in and out
 * premultiplied, so Shine, Ice and Frost scale the colour they mix in by the alpha. Shine, Blur
 * and Frost mention Region, which sets Shader.ReadsRegion; Painter.Use then hands the sprite's
 * region to the batcher, and sprites with different regions can't share a batch.
 */
namespace Tumbrix.Engine.Drawing.Materials;

/// <summary>The shaders behind the materials.</summary>
static class Shaders
{
    /// <summary>
    /// The weights add up to 1, so the brightness of a premultiplied colour stays within its alpha
    /// and needs no division by it.
    /// </summary>
    const string Brightness = "float brightness(vec3 c) { return dot(c, vec3(0.299, 0.587, 0.114)); }\n";

    public static readonly Shader Plain = new("Plain", "vec4 shade() { return source(v_uv); }");

    /// <summary>
    /// A discarded pixel writes to no buffer at all, whereas a transparent one still would. Alpha
    /// 0.49 is dropped, 0.5 is kept.
    /// </summary>
    public static readonly Shader Cutout = new("Cutout", "vec4 shade() { vec4 c = source(v_uv); if (c.a < 0.5) discard; return c; }");

    public static readonly Shader Grey = new(
        "Grey",
        Brightness + "vec4 shade() { vec4 c = source(v_uv); return vec4(mix(c.rgb, vec3(brightness(c.rgb)), Amount.x), c.a); }",
        Number("Amount", 1)
    );

    /// <summary>
    /// Hue is in degrees: 120 turns pure red into pure green. Saturation 0 gives grey, and values
    /// above 1 push away from grey. The final clamp to c.a keeps the result a valid premultiplied
    /// colour.
    /// </summary>
    public static readonly Shader Hsv = new(
        "Hsv",
        Brightness
            + """
            vec4 shade() {
              vec4 c = source(v_uv);
              // Rotating a colour about the grey axis changes its hue.
              vec3 axis = vec3(0.57735);
              float angle = radians(Hue.x);
              vec3 turned = c.rgb * cos(angle) + cross(axis, c.rgb) * sin(angle) + axis * dot(axis, c.rgb) * (1.0 - cos(angle));
              return vec4(clamp(mix(vec3(brightness(turned)), turned, Saturation.x) * Brightness.x, 0.0, c.a), c.a);
            }
            """,
        Number("Hue", 0),
        Number("Saturation", 1),
        Number("Brightness", 1)
    );

    /// <summary>
    /// Dividing by the alpha recovers the true brightness, and 0.001 avoids a division by zero.
    /// With the default Tint, black becomes (0.175, 0.525, 0.7) and white (0.775, 1, 1) after the
    /// cap.
    /// </summary>
    public static readonly Shader Ice = new(
        "Ice",
        Brightness
            + """
            vec4 shade() {
              vec4 c = source(v_uv);
              vec3 ice = mix(Tint.rgb * 0.7, Tint.rgb * 0.9 + 0.55, brightness(c.rgb) / max(c.a, 0.001));
              return vec4(mix(c.rgb, min(ice, 1.0) * c.a, Amount.x), c.a);
            }
            """,
        Number("Amount", 0.92f),
        ("Tint", new Vector4(0.25f, 0.75f, 1, 1))
    );

    /// <summary>
    /// The band runs from the top left to the bottom right as Location goes from 0 to 1. Its middle
    /// starts and ends one Width outside the picture, so nothing shines at either end. Width must
    /// be above 0, or smoothstep is undefined.
    /// </summary>
    public static readonly Shader Shine = new(
        "Shine",
        """
        vec4 shade() {
          vec4 c = source(v_uv);
          vec2 at = (v_uv - Region.xy) / (Region.zw - Region.xy);
          float middle = mix(-Width.x, 1.0 + Width.x, Location.x);
          float band = 1.0 - smoothstep(0.0, Width.x, abs(at.x * 0.75 + (1.0 - at.y) * 0.25 - middle));
          return vec4(mix(c.rgb, vec3(c.a), band * Amount.x), c.a);
        }
        """,
        Number("Location", 0),
        Number("Width", 0.15f),
        Number("Amount", 0.75f)
    );

    /// <summary>
    /// Radius counts pixels of the sheet. The square root gives each sample an equal share of the
    /// disc, from 0.14 to 0.99 of Radius. Clamping keeps neighbouring sprites out; low and high are
    /// sorted because a region can be flipped.
    /// </summary>
    public static readonly Shader Blur = new(
        "Blur",
        """
        vec4 shade() {
          vec2 low = min(Region.xy, Region.zw), high = max(Region.xy, Region.zw);
          vec4 sum = vec4(0.0);
          // Turning by the golden angle spreads the samples evenly over a disc.
          vec2 way = vec2(Radius.x, 0.0);
          for (int i = 0; i < 24; i++) {
            sum += source(clamp(v_uv + way * sqrt((float(i) + 0.5) / 24.0) * Texel.xy, low, high));
            way = mat2(-0.73737, 0.67549, -0.67549, -0.73737) * way;
          }
          return sum / 24.0;
        }
        """,
        Number("Radius", 10)
    );

    /// <summary>
    /// Looks for the shape in 12 directions, 30 degrees apart. With Width 5, white reaches 5 sheet
    /// pixels out and Rim 8, so the quad needs that much empty room around the shape. The last
    /// factor removes the shape itself.
    /// </summary>
    public static readonly Shader Contour = new(
        "Contour",
        """
        vec4 shade() {
          float light = 0.0, dark = 0.0;
          vec2 way = vec2(Width.x, 0.0);
          for (int i = 0; i < 12; i++) {
            light = max(light, source(v_uv + way * Texel.xy).a);
            dark = max(dark, source(v_uv + way * 1.6 * Texel.xy).a);
            way = mat2(0.86603, 0.5, -0.5, 0.86603) * way;
          }
          return mix(Rim * dark, vec4(1.0), light) * (1.0 - source(v_uv).a);
        }
        """,
        Number("Width", 5),
        ("Rim", new Vector4(0.08f, 0.1f, 0.22f, 0.9f))
    );

    /// <summary>
    /// The seed depends on the cell alone, so crystals stay put between frames. second is updated
    /// before nearest, so that a beaten nearest becomes second; where both are almost equal, a
    /// crack shows. rim runs from 0 in the middle to 1.19 in the corners: Amount 0 covers nothing,
    /// and even 1 leaves the middle clear.
    /// </summary>
    public static readonly Shader Frost = new(
        "Frost",
        """
        vec2 scatter(vec2 cell) { return fract(sin(vec2(dot(cell, vec2(127.1, 311.7)), dot(cell, vec2(269.5, 183.3)))) * 4375.85); }

        vec4 shade() {
          vec2 at = (v_uv - Region.xy) / (Region.zw - Region.xy);
          // Points are scattered over the picture. The area nearest to a point is one crystal. Crystals appear from the rim inwards.
          vec2 grid = at * vec2(11.0, 16.0) + at.yx * vec2(5.0, -3.0), facet = vec2(0.0);
          float nearest = 9.0, second = 9.0;
          for (int y = -1; y <= 1; y++) for (int x = -1; x <= 1; x++) {
            vec2 cell = floor(grid) + vec2(x, y), seed = scatter(cell);
            float away = distance(grid, cell + seed);
            second = min(second, max(away, nearest));
            if (away < nearest) { nearest = away; facet = seed; }
          }
          vec2 edge = abs(at * 2.0 - 1.0);
          edge *= edge;
          float rim = sqrt(length(edge));
          float cover = clamp((rim + (facet.x - 0.5) * 0.14 - 1.3 + Amount.x * 1.05) * 2.4 * Sharpness.x, 0.0, 1.0);
          // On a picture 1920 units high, a crystal moves what it shows by 6 units at most, so that numbers can still be read.
          vec2 shift = (facet - 0.5) * min(Distortion.x * cover * 20.0, 8.4);
          vec4 c = source(v_uv + shift * abs(Region.w - Region.y) / (1920.0 * Texel.y) * Texel.xy);
          float crack = 1.0 - smoothstep(0.0, 0.07, second - nearest);
          vec3 ice = mix(vec3(0.6, 0.84, 1.0), vec3(1.0), max(crack, facet.y * 0.7));
          return vec4(mix(c.rgb, ice * c.a, cover * (0.72 + 0.2 * crack) * (1.0 - SeeThrough.x)), c.a);
        }
        """,
        Number("Amount", 0.5f),
        Number("Sharpness", 1),
        Number("SeeThrough", 0),
        Number("Distortion", 0.1f)
    );

    /// <summary>
    /// Fills all four components, so the GLSL can read the number as .x.
    /// </summary>
    static (string, Vector4) Number(string name, float value) => (name, new Vector4(value));
}
