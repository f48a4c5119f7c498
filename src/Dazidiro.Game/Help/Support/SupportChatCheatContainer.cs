using System.ComponentModel;

namespace Dazidiro.Help;

[Category("Support")]
public sealed class SupportChatCheatContainer(ISupportChatService support, IDebugUnreadMessagesCountEventModifier answers) : ICheatContainer
{
    /// <summary>Until the support itself says how many there are.</summary>
    public long UnreadMessages { get => support.UnreadMessagesCount.Value; set => answers.SetUnreadMessagesCount(value, fromServer: false); }
}
