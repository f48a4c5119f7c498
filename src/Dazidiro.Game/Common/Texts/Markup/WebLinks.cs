namespace Dazidiro.Common;

/// <summary>Where the game leads outside. The addresses are settings, in content/config/WebLinksConfig.json; what has none is not offered.</summary>
public static class WebLinks
{
    static readonly Lazy<WebLinksConfig> Config = new(ConfigFile.Read<WebLinksConfig>);

    public static string PrivacyPolicy => Config.Value.PrivacyPolicy;
    public static string TermsAndConditions => Config.Value.TermsAndConditions;
    public static string Imprint => Config.Value.Imprint;

    /// <summary>With its scheme: "mailto:…".</summary>
    public static string FeedbackEmailAddress => Config.Value.FeedbackEmailAddress;

    public static string LinkTag(string text, string url) => $"<link=\"{url}\"><color=#0EB1FB><u>{text}</u></color></link>";
}

public sealed class WebLinksConfig
{
    public string PrivacyPolicy = "";
    public string TermsAndConditions = "";
    public string Imprint = "";
    public string FeedbackEmailAddress = "";
}
