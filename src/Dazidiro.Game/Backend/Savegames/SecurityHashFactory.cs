using System.Security.Cryptography;
using System.Text;

namespace Dazidiro.Backend;

public static class SecurityHashFactory
{
    const int Length = 32; // bytes

    /// <summary>64 hexadecimal digits, as the service works them out, too.</summary>
    public static string CreateHash(string password, string saltString, int iterations) =>
        Convert.ToHexStringLower(Rfc2898DeriveBytes.Pbkdf2(password, Encoding.UTF8.GetBytes(saltString), iterations, HashAlgorithmName.SHA1, Length));
}
