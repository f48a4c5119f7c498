namespace Dazidiro.Engine.Assets;

/// <summary>The textures that hold the pictures of the interface. One that was released is filled anew with what is shown.</summary>
public interface IQuorrelSpriteAtlasManager
{
    void ReleaseAtlas(string atlasName);
    void ReleaseAllAtlases();
}
