namespace Tumbrix.Meta.Updates;

enum UpdateCheckPlatform
{
    ANDROID = 0,
    IOS = 1,
}

public enum UpdateCheckAction
{
    FORCE = 0,
    RECOMMEND = 1,
    NONE = 2,
}

sealed record UpdateCheckRequest(UpdateCheckPlatform Platform, string CurrentVersion);

/// <summary>The backend's verdict on this version. A reply without a verdict locks nobody out.</summary>
sealed class UpdateCheckResponse
{
    public string UpdateUrl = "";
    public UpdateCheckAction Action = UpdateCheckAction.NONE;
}

sealed class UpdateCheckOperation(NakamaServer server, Action<UpdateCheckResponse> onSuccess)
    : Operation<UpdateCheckRequest, UpdateCheckResponse>(cooldownSeconds: 15, server, onSuccess)
{
    protected override string ServerCall => "/v2/updatecheck";
}
