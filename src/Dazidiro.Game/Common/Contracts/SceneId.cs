/*
 * Numbers the scenes; SceneSwitchEvent carries two of them, From and To.
 */
namespace Dazidiro.Common;

public enum SceneId
{
    InitScene = 0,
    GameRootScene = 1,
    GameScene = 2,
    LevelScene = 100,
}
