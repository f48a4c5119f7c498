namespace Dazidiro.Common;

public enum SocialType
{
    Facebook = 0,
    Reddit = 1,
    Discord = 2,
}

/// <summary>The game's own pages where players meet.</summary>
public interface ISocialsDataProvider
{
    /// <returns>Empty if there is none.</returns>
    string GetLink(SocialType socialType);
    bool GetIsVisible(SocialType socialType);
}
