namespace Dazidiro.Savegames;

public sealed class ChainShopPackageCollectionSavegame : CollectionSavegame<ChainShopPackageSavegame>;

public sealed class ChainShopPackageSavegame
{
    public string ChainId = "";

    /// <summary>How many of the chain's packages were bought.</summary>
    public int Tier;

    public List<string> PackageNames = [];
    public DateTime? EndTime;
}
