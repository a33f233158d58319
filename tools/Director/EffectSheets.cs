/*
 * Photographs effects in pages of seven rows, away from the game's field and with the game's
 * canvases hidden. Show sets up the camera once and splits the matching effects into pages. For
 * each page, Draw starts every effect four times at staggered moments, so that a single picture
 * shows four ages side by side, and then destroys the sheet to clear the place for the next page.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Designs;
using Tumbrix.Gameplay.Fx.Floaters;
using Tumbrix.Gameplay.Fx.Markers;

namespace Tumbrix.Director;

/// <summary>Takes pictures of effects on a sky-blue background, with a row of four moments for each effect.</summary>
sealed class EffectSheets(Driver driver)
{
    const int Rows = 7;
    const float Cell = 5;

    static readonly float[] Moments = [0.05f, 0.12f, 0.25f, 0.45f];
    static readonly Vector3 Offstage = new(1000, 0, 0);

    public void Show(string word)
    {
        foreach (var canvas in Canvas.All.ToList())
            canvas.Object.IsActive = false;
        new SceneObject("Easel") { Transform = { Position = Offstage } }.Add<Camera>(camera =>
        {
            camera.Size = Rows * Cell / 2;
            camera.Order = 1000;
            camera.Background = Color.Hex(0x6FB7F2);
        });
        // Effects without a template are skipped, which Start relies on when it loads one. An
        // empty word matches every name.
        var ids = Enum.GetValues<FxEnum>()
            .Where(id => Assets.Has(FxTemplates.AddressOf(id)) && id.ToString().Contains(word, StringComparison.OrdinalIgnoreCase));
        foreach (var (page, rows) in ids.Chunk(Rows).Index())
            Draw(rows, $"effects{word}-{page + 1:00}");
    }

    /// <summary>
    /// Centres the grid on Offstage. Row 0 is at the top, 15 units above the middle, and column 0
    /// is 7.5 units to the left.
    /// </summary>
    static Vector3 PlaceOf(int row, float column) => Offstage + new Vector3(column - 1.5f, (Rows - 1) / 2f - row, 0) * Cell;

    void Draw(FxEnum[] rows, string name)
    {
        var sheet = new SceneObject("Sheet");
        foreach (var (row, id) in rows.Index())
        {
            var label = sheet
                .Child("Label")
                .Add<Text>(text =>
                {
                    text.Value = id.ToString();
                    text.SortingLayer = SortingLayers.Interface;
                });
            label.Transform.Position = PlaceOf(row, 0.2f) + Vector3.UnitY * Cell * 0.45f;
        }
        // The last column starts first, because it shows the latest moment.
        for (int column = Moments.Length - 1; column >= 0; column--)
        {
            foreach (var (row, id) in rows.Index())
                Start(id, sheet, PlaceOf(row, column));
            // Waits for the difference to the next earlier moment: 0.2, 0.13, 0.07 and finally
            // 0.05 seconds, as the index -1 yields 0. The last column has then run for 0.45
            // seconds and the first for 0.05.
            driver.Wait(Moments[column] - Moments.ElementAtOrDefault(column - 1));
        }
        driver.Picture(name);
        sheet.Destroy();
    }

    static void Start(FxEnum id, SceneObject sheet, Vector3 place)
    {
        var effect = Assets.Get<Template>(FxTemplates.AddressOf(id))!.CopyObject(sheet.Transform);
        effect.Transform.Position = place;
        // Sample texts and settings for effects that show little by themselves; templates without
        // these components skip the calls.
        effect.Get<FloaterDamageFxComponent>()?.SetText("128");
        effect.Get<FloaterFxComponent>()?.Text.Value = "$25";
        effect.Get<FloaterFxComponent>()?.Init();
        effect.Get<ChargeVFXController>()?.EnableEffect(ChargeAbilityEffectType.Default);
    }
}
