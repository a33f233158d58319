using Newtonsoft.Json.Linq;

namespace Tumbrix.Desktop.Server;

/// <summary>The errors with which the backend refuses a request, each with its HTTP status and its own code.</summary>
static class Refusals
{
    public static ApiResponseException Invalid(string message) => new(400, 3, message);

    public static ApiResponseException Unauthenticated() => new(ApiResponseException.Unauthorized, 16, "Auth token invalid.");

    public static ApiResponseException NotFound(string message) => new(404, 5, message);

    public static ApiResponseException AlreadyExists(string message) => new(ApiResponseException.Conflict, 6, message);

    /// <summary>Reads a text from the request, and refuses the request if the text is missing.</summary>
    public static string Text(this JObject request, string name) =>
        (string?)request[name] is { Length: > 0 } text ? text : throw Invalid($"\"{name}\" is missing.");

    public static IEnumerable<JObject> Items(this JObject request, string name) =>
        (request[name] as JArray ?? throw Invalid($"\"{name}\" is missing.")).Cast<JObject>();
}
