namespace Tumbrix.Engine.Windowing.Notices;

/// <summary>Where one kind of system shows the notices of its programs.</summary>
interface INoticeBoard
{
    void Show(string title, string text);
}
