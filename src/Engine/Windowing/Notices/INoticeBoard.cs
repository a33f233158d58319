namespace Tumbrix.Engine.Windowing.Notices;

/// <summary>Shows notices on one operating system.</summary>
interface INoticeBoard
{
    void Show(string title, string text);
}
