using System.Security.Cryptography;
using System.Text;

namespace Sixfold.LocalServer.Features;

/// <summary>Registration and login. Passwords and keys are kept as hashes only.</summary>
static class Accounts
{
    const int Rounds = 100_000;
    const int MaxName = 32;

    public sealed class State
    {
        public int LastId = 10000;
        public SortedDictionary<string, Account> ByName = new(StringComparer.Ordinal);
    }

    public sealed class Account
    {
        public int Id;
        public string Salt = "";
        public string Password = "";

        /// <summary>Of the key that the last login was given.</summary>
        public string Key = "";
    }

    [Posted("/api/tn_dev/register.php")]
    static string Register(World world, string username, string password, string repassword)
    {
        if (password != repassword)
            throw new Refusal("两次密码不一致");
        var accounts = world.Part<State>();
        // Whoever got no answer sends the same again.
        if (Known(accounts, username, password) is null)
        {
            var account = new Account { Id = accounts.LastId + 1 };
            Name(accounts, account, username, password);
            accounts.LastId = account.Id;
        }

        return "ok:注册成功";
    }

    /// <summary>Gives an account another name, another password, or both.</summary>
    [Posted("/api/appstore/u.editlogin.php")]
    static string Edit(World world, string oName, string oPwd, string newNmae, string newPwd)
    {
        var accounts = world.Part<State>();
        // Here, too, the first try may have counted.
        if (Known(accounts, newNmae, newPwd) is not null && Known(accounts, oName, oPwd) is null)
            return "ok:修改成功";
        var account = Find(world, oName, oPwd);
        accounts.ByName.Remove(oName.Trim());
        Name(accounts, account, newNmae, newPwd, oName);
        // Whoever came in with the old password has to show the new one.
        account.Key = "";
        return "ok:修改成功";
    }

    /// <param name="token">In place of a password, from accounts that log in through a channel.</param>
    [Answers(99, 1)]
    static object Login(World world, Session session, string userName, string passWord, string token = "")
    {
        RefuseIfClosed(session);
        var account = Find(world, userName, token.Length > 0 ? token : passWord);
        var key = Convert.ToHexString(RandomNumberGenerator.GetBytes(16));
        account.Key = HashKey(key);
        session.AccountId = account.Id;
        return new
        {
            info = new UdidValue
            {
                type = "ok",
                status = Characters.HasCharacter(world, account.Id) ? 2 : 1,
                server_id = 1,
                user_id = account.Id,
                user_name = userName.Trim(),
                p_name = userName.Trim(),
                p_uid = account.Id.ToString(),
                check_key = key,
            },
        };
    }

    /// <summary>Refuses whoever does not hold the key of the account's last login.</summary>
    public static void Check(Session session, int userId, string sign)
    {
        RefuseIfClosed(session);
        var account = session.World.Part<State>().ByName.Values.FirstOrDefault(account => account.Id == userId);
        if (account is null || !AreEqual(HashKey(sign), account.Key))
            throw new Refusal("登录已失效，请重新登录");
        session.AccountId = userId;
    }

    static void RefuseIfClosed(Session session)
    {
        if (session.IsClosed)
            throw new Refusal("服务器维护中，请选择其他服务器");
    }

    static Account Find(World world, string name, string password)
    {
        var accounts = world.Part<State>();
        if (Known(accounts, name, password) is { } account)
            return account;
        throw new Refusal(!accounts.ByName.ContainsKey(name.Trim()) && world.DamagedState is { } copy ? $"原来的角色存档无法读取，副本在 {copy}\n请注册新账号" : "账号或密码错误");
    }

    /// <summary>The account with this name and password, if there is one.</summary>
    static Account? Known(State accounts, string name, string password)
    {
        var account = accounts.ByName.GetValueOrDefault(name.Trim());
        // An unknown name takes as long as a wrong password.
        var salt = Convert.FromHexString(account?.Salt ?? "00");
        return AreEqual(Hash(password, salt), account?.Password ?? "") ? account : null;
    }

    /// <param name="former">It may have capitals, which no new name gets.</param>
    static void Name(State accounts, Account account, string name, string password, string former = "")
    {
        name = name.Trim();
        if (name.Length is 0 or > MaxName || name.Any(letter => char.IsControl(letter) || letter == ':'))
            throw new Refusal($"账号须为1到{MaxName}个字，不能含冒号");
        // With Caps Lock on the password has them, too, and still stands in the form, where nobody can read it.
        if (name != former.Trim() && name.Any(char.IsUpper))
            throw new Refusal("账号不能含大写字母\n如果开着大写锁定，密码也请重新输入");
        if (password.Length < 6)
            throw new Refusal("密码至少6位");
        var salt = RandomNumberGenerator.GetBytes(16);
        (account.Salt, account.Password) = (Convert.ToHexString(salt), Hash(password, salt));
        if (!accounts.ByName.TryAdd(name, account))
            throw new Refusal("账号已存在");
    }

    static string Hash(string password, byte[] salt) =>
        Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32));

    static string HashKey(string key) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)));

    static bool AreEqual(string left, string right) =>
        CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(left), Encoding.ASCII.GetBytes(right));
}
