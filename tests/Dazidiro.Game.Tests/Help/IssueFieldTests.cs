/*
 * Checks how facts are turned into the values the support expects. The test class is also the
 * logger handed to the text field, and collects the complaints about text that is too long.
 */
namespace Dazidiro.Help.Tests;

public sealed class IssueFieldTests : ISupportChatWrapperLogger
{
    readonly List<string> complaints = [];

    [Fact]
    public void Facts_are_written_as_the_support_reads_them()
    {
        Assert.Equal("true", new CheckboxCustomIssueField("", true).Value);
        Assert.Equal("4.5", new NumberCustomIssueField("", 4.5).Value);
        // Dates are milliseconds since 1970, so one second after it is 1000.
        Assert.Equal(1000, new DateCustomIssueField("", DateTimeOffset.UnixEpoch.AddSeconds(1)).Value);
        Assert.Equal(new string('a', 255), new SingleLineCustomIssueField("", new('a', 255), this).Value);
        Assert.Empty(complaints);
        // 255 characters pass without a word; of 300 the first 255 are kept, and one complaint
        // names the limit.
        Assert.Equal(new string('a', 255), new SingleLineCustomIssueField("", new('a', 300), this).Value);
        Assert.Contains("length 255", Assert.Single(complaints), StringComparison.Ordinal);
    }

    void ISupportChatWrapperLogger.Debug(string message, params object?[] values) { }
    void ISupportChatWrapperLogger.Warning(string message, params object?[] values) { }
    void ISupportChatWrapperLogger.Error(string message) { }
    /// <summary>
    /// Only critical messages are collected, so the counts above say nothing about the other
    /// levels.
    /// </summary>
    void ISupportChatWrapperLogger.Critical(string message) => complaints.Add(message);
}
