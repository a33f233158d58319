/*
 * Turns an error answer of the backend into an exception whose status callers can test;
 * NakamaHttpClient throws it for a reply outside 200 to 299 and renews the session when the status
 * is 401.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Tumbrix.Backend.Http;

/// <summary>The backend has answered a request with an error.</summary>
public sealed class ApiResponseException(int httpStatusCode, int grpcStatusCode, string message) : Exception(message)
{
    public const int Unauthorized = 401;
    public const int Conflict = 409;

    public int HttpStatusCode { get; } = httpStatusCode;

    /// <summary>The backend's own code; -1 when the answer had none.</summary>
    public int GrpcStatusCode { get; } = grpcStatusCode;

    internal static ApiResponseException From(HttpReply reply)
    {
        try
        {
            // A body that isn't a JSON object, such as an HTML page, ends in the catch below, so
            // the caller still learns the HTTP status and gets no parsing error.
            var error = JObject.Parse(reply.Body);
            return new(reply.Status, (int?)error["code"] ?? -1, Excerpt.Of((string?)error["message"] ?? $"HTTP {reply.Status}"));
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or FormatException or OverflowException)
        {
            return new(reply.Status, -1, $"HTTP {reply.Status}");
        }
    }
}
