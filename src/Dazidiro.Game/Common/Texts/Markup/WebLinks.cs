namespace Dazidiro.Common;

/// <summary>Where the game leads outside.</summary>
public static class WebLinks
{
    public static string LinkTag(string text, string url) => $"<link=\"{url}\"><color=#0EB1FB><u>{text}</u></color></link>";
}
