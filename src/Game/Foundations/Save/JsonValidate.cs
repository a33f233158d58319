/*
 * Reads a text token by token without building objects, so that RecordStorage passes just whole
 * texts on to SaveJson.
 */
using System.IO;
using Newtonsoft.Json;

namespace Tumbrix.Foundations.Save;

/// <summary>Checks whether a text is a complete JSON object or array.</summary>
static class JsonValidate
{
    public static bool IsValidJson(string? text)
    {
        if (text?.Trim() is not (['{', .., '}'] or ['[', .., ']']))
            return false;
        try
        {
            using var reader = new JsonTextReader(new StringReader(text));
            // The reader can reach the end of a cut text without an exception. For "[[1]" it
            // counts two starts and one end, so open is 1 and the text is refused.
            var open = 0;
            while (reader.Read())
                open += reader.TokenType switch
                {
                    JsonToken.StartObject or JsonToken.StartArray => 1,
                    JsonToken.EndObject or JsonToken.EndArray => -1,
                    _ => 0,
                };
            return open == 0;
        }
        catch (JsonReaderException exception)
        {
            Log.Error($"JsonReaderException {exception.Message}");
            return false;
        }
    }
}
