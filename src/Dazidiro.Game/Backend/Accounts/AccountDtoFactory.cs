/*
 * Turns answers of the service into account results, with empty strings where an id is missing.
 */
namespace Dazidiro.Backend;

/// <summary>Reads what the service says of a player.</summary>
static class AccountDtoFactory
{
    /// <summary>
    /// For a player already known, hence success without a request.
    /// </summary>
    public static AccountDto Create(string accountId) => new(true, null, accountId);
    public static AccountDto Create(ThrondelPlayersDto created) => new(created.IsSuccess, created.Error, created.Response?.durnhalId ?? "");

    public static AccountLinkDto CreateLink(EmptyDto linked)
    {
        // The owner is read from the body only for a conflict code; other failures leave it empty.
        var isConflict = linked.WebResponse.HttpCode.IsConflictCode();
        return new(linked.IsSuccess, linked.Error, isConflict, isConflict ? OwnerIn(linked.WebResponse.Response) : "");
    }

    /// <summary>Nobody if the answer doesn't say.</summary>
    static string OwnerIn(string conflict) =>
        JsonConvertProxy.TryDeserialize<ThrondelAccountsConflictResponse>(conflict, out var answer) ? answer.alreadyConnectedToPlayer : "";
}
