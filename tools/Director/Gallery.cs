/*
 * Hangs the chosen views one at a time in the game and checks them for empty fields, logged
 * errors, exceptions and badly set texts. Show() picks the types and passes each to Show(type,
 * language), which begins the stage anew, copies the view's template onto a fresh canvas, exhibits
 * it, waits and then inspects the texts. Faults decide the result of the run, whereas remarks on
 * texts are only printed and can cause a picture.
 */
using System.Text.RegularExpressions;
using Tumbrix.Desktop.Local;

namespace Tumbrix.Director;

/// <summary>Shows each view by itself with sample data, in a newly started game. Takes pictures and reports what is wrong.</summary>
sealed partial class Gallery(Stage stage, Options options)
{
    // In this time, views move into place and count up their numbers.
    const float SettlingSeconds = 1.5f;

    public bool Show()
    {
        // The sort comes before the split, so that processes started with the same view names
        // number the views alike. With --share 1/3, this process takes the views at 1, 4, 7 and so
        // on, counted from 0.
        var views = new[] { typeof(View), typeof(SponsorCard) }
            .SelectMany(type => type.Assembly.GetTypes())
            .Where(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsSubclassOf(typeof(View)))
            .Where(type => !type.IsSubclassOf(typeof(Widget)) && (options.Views is [] || options.Views.Intersect(NamesOf(type)).Any()))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Where((_, index) => index % options.Shares == options.Share)
            .ToList();
        List<string> faults = [.. options.Views.Except(views.SelectMany(NamesOf)).Select(name => $"There is no view or feature {name}.")];
        string?[] languages = options.IsInEveryLanguage ? [.. Languages.All.Select(language => language.Code)] : [options.Language];
        foreach (var type in views)
            faults.AddRange(languages.SelectMany(language => Show(type, language)).Select(fault => $"{type.Name}: {fault}"));

        faults.ForEach(Console.Error.WriteLine);
        Console.WriteLine($"{views.Count} views, {faults.Count} faults");
        return faults.Count == 0;
    }

    /// <summary>The view's own name and those of the folders that it lies in.</summary>
    static string[] NamesOf(Type view) => [view.Name, .. view.Namespace!.Split('.')];

    List<string> Show(Type type, string? language)
    {
        try
        {
            stage.Begin(language);
            var view = Hang(type);
            // Inactive children are searched too. An empty field ends the check here, before the
            // view is exhibited or pictured.
            if (view.Object.All<View>(inactive: true).SelectMany(BoundFields.LeftEmpty).Distinct().ToList() is [_, ..] empty)
                return [.. empty.Select(field => $"the sketch leaves {field} empty")];

            view.Exhibit();
            stage.Driver.Wait(SettlingSeconds);
            string[] remarks =
            [
                .. view.Object.All<Text>().Select(RemarkOn).Concat(Scene.All<Text>().Select(RemarkInWorld)).OfType<string>().Distinct(),
            ];
            if (remarks.Length > 0 || !options.IsInEveryLanguage)
                stage.Driver.Picture(language is null ? type.Name : $"{type.Name}.{language}");
            foreach (string remark in remarks)
                Console.WriteLine($"  {remark}");
            return stage.TakeErrors();
        }
        catch (Exception failure)
        {
            // An exception becomes a fault of this view alone, so the loop goes on with the next
            // one.
            return [.. stage.TakeErrors(), failure.ToString()];
        }
    }

    static View Hang(Type type)
    {
        // The game's own screen canvases turn transparent but are not removed. This runs before
        // the gallery's canvas exists, so that one keeps its opacity.
        foreach (var canvas in Canvas.All.Where(canvas => canvas is { IsRoot: true, InWorld: false }).ToList())
            canvas.Object.Add<CanvasGroup>().Alpha = 0;
        var wall = new SceneObject("Gallery").Add<Canvas>();
        var view = Views.TemplateOf(type).Copy(wall.Transform);
        if (!view.IsFullScreen)
            wall.Object.Add<StackGroup>().Padding = new(Sizes.Edge);
        return view;
    }

    static string? RemarkOn(Text text) =>
        text.Overflows ? $"\"{text.Shown}\" does not fit"
        : text.Size < Label.SmallestSize - 1 ? $"\"{text.Shown}\" is too small to read"
        : Unfinished().IsMatch(text.Shown) ? $"\"{text.Shown}\" looks like a key without a text, or a placeholder without a value"
        : null;

    /// <summary>Checks that a text in the world fits its background image and doesn't touch an icon.</summary>
    static string? RemarkInWorld(Text text)
    {
        if (!text.IsOn || text.Object.BoxIfAny is not null || text.Object.Parent is not { } parent)
            return null;
        var pictures = parent
            .Transform.Children.Select(child => child.Object.Get<Image>())
            .OfType<Image>()
            .Where(image => image.IsOn)
            .ToList();
        var words = Placed(text);
        // The plate is the first shown sliced sibling around the text's centre; without one there
        // is no remark. Only the width is compared: words from -1.2 to 1.2 on a plate from -1 to 1
        // get a remark.
        return
            pictures.Find(image => image.Mode == ImageMode.Sliced && Placed(image).Contains(words.Center)) is { } plate
            && (words.Min.X < Placed(plate).Min.X || words.Max.X > Placed(plate).Max.X || pictures.Exists(IsInTheWay))
            ? $"\"{text.Shown}\" does not fit its plate in the world"
            : null;

        bool IsInTheWay(Image image) => image.Mode != ImageMode.Sliced && Placed(image).Overlaps(words);
    }

    /// <summary>The rectangle of a text or picture in its parent's space.</summary>
    static Rect Placed(Graphic graphic)
    {
        // The X scale serves both axes, so this holds for evenly scaled pictures. At scale 2, a
        // position of 3 and a rect centre of 0.5 give a centre of 4.
        var scale = graphic.Transform.LocalScale.X;
        return Rect.Around(graphic.Transform.LocalPosition.XY + graphic.Rect.Center * scale, graphic.Rect.Size * scale);
    }

    /// <summary>
    /// SHOP_TITLE matches but OK does not, as a key needs an underscore. A placeholder such as {0}
    /// matches anywhere in the text.
    /// </summary>
    [GeneratedRegex(@"^[A-Z0-9]+(_[A-Z0-9]+)+$|\{\d\}")]
    private static partial Regex Unfinished();
}
