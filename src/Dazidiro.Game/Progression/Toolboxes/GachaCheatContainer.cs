/*
 * Lets a tester open 1 to 50 boxes of one id directly through the model, without adding box items
 * first.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Progression;

[Category("Gacha")]
public sealed class GachaCheatContainer(IGachaModel gacha) : ICheatContainer
{
    [Sort(0)] public int Id { get; set; } = 1;
    [Sort(1), Range(1, 50)] public int BoxesCount { get; set; } = 1;

    [Sort(2)] public void CollectGacha() => gacha.CollectGacha(Id, BoxesCount);
}
