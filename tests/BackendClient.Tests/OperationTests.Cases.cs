/*
 * Tabulates client calls, each with its path, the MessagePack request, a prepared reply and the
 * JSON expected for the parsed result. Both byte texts are in the notation of Literal: 9x opens an
 * array of x values, 8x a map of x pairs, ax a text of x bytes, and c0 is nil. Members that end up
 * null are missing from the expected JSON, while numbers stay as 0. The JSON text "null" means
 * that the call gives no result at all, as when a login reply with code 200 ends before the user.
 * The constants and parameter objects in front are shared by the cases.
 */
using Nimbrel.entry;
using Nimbrel.request;
using static Nimbrel.NimbrelSdk;

namespace BackendClientTests;

public sealed partial class OperationTests
{
    /// <summary>
    /// The number 2 as d2 with four bytes, highest first. Requests write their 32-bit numbers at
    /// this full width even when one byte would do, so the short form 02 would not match. Negative
    /// ones are in two's complement: asking for -5 helps gives d2 fffffffb. Where the platform
    /// stands depends on the operation: it leads the group requests, comes last in a login or a
    /// save, and is the whole listed body of the fame query.
    /// </summary>
    private const string platform = "d2 00000002";
    /// <summary>
    /// The number 1, unlike the platform's 2, so that a swap of the two neighbours would show.
    /// Registering, launching and querying configuration send platform before channel, and binding
    /// does as well, but binding puts the version in front of both while registering puts it
    /// behind. A plain login and a save leave the channel out.
    /// </summary>
    private const string channel = "d2 00000001";
    /// <summary>
    /// The header a3 carries the length, so a longer version such as 1.20 needs a4. One byte holds
    /// lengths up to 31 only, which the two login cases try from both sides: 31 letters go behind
    /// bf, 32 behind d9 20. Replies may use a wider header than they need, as d9 01 and da 0002 do
    /// in the first of these.
    /// </summary>
    private const string version = "a3'1.2'";

    // Numbers in replies come in any width: c8 behind cc, d1 or d2.
    private const string ok = "d1 00c8";
    /// <summary>
    /// Ten values without a header: four texts, the numbers 30, 5, 7 and 8, the leader and the
    /// status. Replies put them behind 9c, which announces twelve values, the others being the code
    /// in front and the map of members behind. Whoever adds a value here must raise that header in
    /// the cases for creating, joining and querying a team, or the map falls outside the array.
    /// </summary>
    private const string team = "a1't' a1'l' a1'n' a1'd' 1e 05 07 08 a1'L' 01";
    /// <summary>
    /// What the client makes of the ten values above, for example 1e as a maxMemberCount of 30. The
    /// last brace is left off on purpose, so that a case can go on with further members: creating a
    /// team adds a memberDictionary and then closes, while the team query, whose map is the empty
    /// 80, closes at once and so expects no dictionary.
    /// </summary>
    private const string teamRecord = """{"id":"t","logo":"l","name":"n","description":"d","maxMemberCount":30,"minJoinLevel":5,"score":7,"weekHelps":8,"leaderId":"L","status":1""";
    /// <summary>
    /// A team object that was made but never filled: its numbers are 0 and its texts are missing.
    /// Joining a team with code 1005 expects this although the reply carries all of the team's
    /// values. Creating a team with the same code and values expects them filled in, so the two
    /// operations must not share one rule for failures.
    /// </summary>
    private const string noTeam = """{"maxMemberCount":0,"minJoinLevel":0,"score":0,"weekHelps":0,"status":0}""";

    /// <summary>
    /// The request has these in the order logo, name, description, status, minJoinLevel, data,
    /// behind the user. The empty description is sent as a0 and not left out, because the reader
    /// goes by position. Status 2 and level 15 differ, so that exchanging the two neighbouring
    /// numbers would show as d2 0000000f in front of d2 00000002.
    /// </summary>
    private static readonly CreateTeamParams newTeam = new() { logo = "l", name = "n", description = "", status = 2, minJoinLevel = 15, data = "{}" };
    /// <summary>
    /// Has no name, and its request has no place for one: the user is followed by logo,
    /// description, status and minJoinLevel. The status goes first on the wire although it is set
    /// last here, so 7 comes out as d2 00000007 ahead of d2 0000000f for 15.
    /// </summary>
    private static readonly EditTeamParams editedTeam = new() { logo = "l", description = "d", minJoinLevel = 15, status = 7 };
    /// <summary>
    /// The two times are 64-bit and go behind d3 with eight bytes, while category and level are
    /// 32-bit behind d2. The end of -1 therefore becomes d3 and sixteen times f, which a 32-bit
    /// value could not match. The empty data is sent as a0, between the times and the category.
    /// </summary>
    private static readonly JoinGroupParams join = new() { userId = "U", startTime = 1, endTime = -1, data = "", category = 3, level = 2 };

    /// <summary>
    /// Set by index, so a name used twice silently replaces the earlier case. The lambdas delay the
    /// calls until a case is run. Launch replies are maps keyed by section number, in which order
    /// is free and repeats are allowed: in "launch with empty and repeated sections" an empty 07
    /// behind a filled one doesn't erase it. The unknown section 09 is skipped, even a million
    /// arrays deep, and the time behind it is still read. A list that claims 7fffffff entries but
    /// brings one gives null. For events the listed request is replaced as a whole through "with".
    /// </summary>
    private static readonly Dictionary<string, Case> cases = new()
    {
        // Account
        ["register"] = Of(UserUidRegister, "v1/userRegister",
            $"a2'DE' {platform} {channel} {version} a1'A' a1'o' a1'c'", $"92 {ok} 92 a1'U' a2'{{}}'",
            """{"code":200,"serverUserInfo":{"userId":"U","data":"{}"}}"""),
        ["log in by another id"] = Of(() => UserUidLogin("x", "facebook"), "v1/userUidLogin",
            $"a2'DE' {platform} {channel} {version} a1'x' a1'A' a1'o' a1'c' a8'facebook'", $"92 {ok} 92 a1'U' c0",
            """{"code":200,"serverUserInfo":{"userId":"U"}}"""),
        ["log in"] = Of(() => UserLogin(new string('u', 31)), "v2/userLogin",
            $"bf'{new string('u', 31)}' {version} {platform}", $"92 {ok} 92 d9 01'U' da 0002'{{}}'",
            """{"code":200,"serverUserInfo":{"userId":"U","data":"{}"}}"""),
        ["log in as nobody"] = Of(() => UserLogin(new string('u', 32)), "v2/userLogin",
            $"d9 20'{new string('u', 32)}' {version} {platform}", "92 cd 03ea a4'text'",
            """{"code":1002}"""),
        ["log in, cut off"] = Of(() => UserLogin("U"), "v2/userLogin", $"a1'U' {version} {platform}", $"91 {ok}", "null"),
        ["save"] = Of(() => UserSaveData("U", "{}"), "v2/userSaveData", $"a1'U' a2'{{}}' {platform}", $"92 {ok} 92 a1'U' a2'{{}}'", """{"code":200}"""),
        ["save over another device"] = Of(() => UserSaveData("U", "{}"), "v2/userSaveData", $"a1'U' a2'{{}}' {platform}", "92 64 92 a1'U' a1'd'",
            """{"code":100,"serverUserInfo":{"userId":"U","data":"d"}}"""),
        ["override"] = Of(() => UserOverrideData("U", "{}"), "v1/userOverrideData", $"a1'U' a2'{{}}' {platform}", "92 64 92 a1'U' a1'd'",
            """{"code":100,"serverUserInfo":{"userId":"U","data":"d"}}"""),
        ["bind"] = Of(() => UserUidBind("U", "facebook", "x"), "v1/userBind", $"a1'U' a8'facebook' a1'x' {version} {platform} {channel}", "92 64 92 a1'V' a1'd'",
            """{"code":100,"serverUserInfo":{"userId":"V","data":"d"}}"""),
        ["delete"] = Of(() => DeleteUser("U"), "v2/deleteUser", $"a1'U' {platform}", $"91 {ok}", """{"code":200}"""),
        ["query user"] = Of(() => QueryUserData("U"), "v2/queryUserData", $"a1'U' {platform}", $"92 {ok} 92 a1'U' a1'd'",
            """{"code":200,"serverUserInfo":{"userId":"U","data":"d"}}"""),

        // Launch and queries
        ["launch, as the game does"] = Of(() => Launch("U", new() { keyList = [1, 2, 3, 4, 6], topCategoryList = [1, 5] }), "v5/launch",
            $"a1'U' a2'En' {platform} {channel} 95 d2 00000001 d2 00000002 d2 00000003 d2 00000004 d2 00000006 92 d2 00000001 d2 00000005 90",
            $"""
            92 {ok} 89 01 cf 0000018000000000
              02 3c 83 01 93 94 a1'a' a1'N' a1'T' a1'1' 90 96 a1'b' a0 c0 a1'2' 04 91 96 a1'T' a1'N' a1'l' 02 1e cd 0200 06 90
              03 93 95 a1'm' 01 a1'c' 02 05 c0 95 a1'n' 01 a1'c' 00 06
              04 91 93 ce 05265c00 07 92 a1's' a1't'
              05 92 a1'U' a1'd'
              06 91 a1'T'
              07 91 94 01 c3 a1'5' a1'v'
              08 91 95 01 a1'c' 02 03 04
              09 92 81 a1'x' 91 c0 cb 0000000000000000
            """,
            """{"code":200,"serverTime":1649267441664,"userEmailsList":[{"id":"m","category":1,"content":"c","status":2,"createTime":5},{"id":"n","category":1,"content":"c","status":0,"createTime":6}]"""
            + ""","topInfoDictionary":{"1":[{"encryptUserId":"a","topData":"1","teamId":"T","teamName":"N"},{"encryptUserId":"b","topData":"2","teamName":""}],"6":[]}"""
            + ""","teamTopInfoDictionary":{"4":[{"id":"T","name":"N","logo":"l","curMemberCount":2,"maxMemberCount":30,"score":512}]}"""
            + ""","userStrategyList":[{"remainingTime":86400000,"createTime":7,"strategyInfoList":["s","t"]}],"refreshSecond":60,"serverUserInfo":{"userId":"U","data":"d"}"""
            + ""","userTeamId":"T","configInfoList":[{"category":1,"isUpdate":true,"md5":"5","value":"v"}],"seniorGroupInfoList":[{"category":1,"code":"c","status":2,"validTimeInSecond":3,"calculateTimeInSecond":4}]}"""),
        ["launch without sections"] = Of(() => Launch("U", new() { keyList = [], topCategoryList = [1], configMd5Dict = new() { [1] = "5" } }), "v5/launch",
            $"a1'U' a2'En' {platform} {channel} 90", $"92 {ok} 80", """{"code":200,"serverTime":0,"refreshSecond":0}"""),
        ["launch with empty and repeated sections"] = Of(() => Launch("U", new() { keyList = [7], configMd5Dict = new() { [3] = "5", [1] = "" } }), "v5/launch",
            $"a1'U' a2'En' {platform} {channel} 91 d2 00000007 90 92 92 d2 00000003 a1'5' 92 d2 00000001 a0",
            $"92 {ok} 88 03 90 04 90 07 90 08 90 02 05 80 07 91 94 01 c2 c0 c0 07 90 01 02",
            """{"code":200,"serverTime":2,"topInfoDictionary":{},"teamTopInfoDictionary":{},"refreshSecond":5,"configInfoList":[{"category":1,"isUpdate":false}]}"""),
        ["launch with an unknown section nested deep"] = Of(() => Launch("U", new()), "v5/launch", $"a1'U' a2'En' {platform} {channel} 90",
            $"92 {ok} 82 09 {string.Concat(Enumerable.Repeat("91", 1_000_000))} c0 01 02", """{"code":200,"serverTime":2,"refreshSecond":0}"""),
        ["launch with a list said to be endless"] = Of(() => Launch("U", new()), "v5/launch", $"a1'U' a2'En' {platform} {channel} 90", $"92 {ok} 81 03 dd 7fffffff c0", "null"),
        ["query boards"] = Of(() => QueryTopInfo("U", [1, 2]), "v4/queryTopInfo", $"a1'U' {platform} 92 d2 00000001 d2 00000002",
            $"94 {ok} 3c 81 01 91 94 a1'a' a1'N' a1'T' a1'1' 07",
            """{"code":200,"topInfoDictionary":{"1":[{"encryptUserId":"a","topData":"1","teamId":"T","teamName":"N"}]},"teamTopInfoDictionary":{},"refreshSecond":60,"curServerTime":7}"""),
        ["query boards, refused"] = Of(() => QueryTopInfo("U", null), "v4/queryTopInfo", $"a1'U' {platform} 90", "92 d1 01f4 05",
            """{"code":500,"topInfoDictionary":{},"teamTopInfoDictionary":{},"refreshSecond":0,"curServerTime":0}"""),
        ["query fame"] = Of(QueryFameInfo, "v1/queryFameInfo", platform, $"92 {ok} 81 03 92 82 a1'a' a1'1' a1'b' a1'2' 80",
            """{"code":200,"fameInfosList":[{"index":3,"fameMemberInfoList":[{"md5UserId":"b","data":"2"},{}]}]}"""),
        ["query configuration"] = Of(() => QueryConfigInfo("U", new() { [2] = "5" }), "v1/queryConfigInfo",
            $"{platform} {channel} {version} a1'U' a2'En' 91 92 d2 00000002 a1'5'", $"92 {ok} c0", """{"code":200,"configInfoList":[]}"""),
        ["query time"] = Of(QueryServerTime, "v1/queryServerTime", "", "92 d1 01f4 07", """{"code":500,"curServerTime":7}"""),
        ["query time, without one"] = Of(QueryServerTime, "v1/queryServerTime", "", $"92 {ok} c0", "null"),
        ["query update"] = Of(() => QueryVersionUpdateInfo("U"), "v1/queryVersionUpdateInfo", $"{platform} {channel} {version} a1'U' a2'En'", $"95 {ok} c3 02 a1't' a1'c'",
            """{"code":200,"isUpdate":true,"mode":2,"title":"t","content":"c"}"""),

        // Events
        ["send events"] = Of(() => SendDataEvent(new() { dataEventList = [new() { projectId = "P", userId = "U", baseData = "b", eventData = "e" }] }), "v1/dataEvent", "", $"91 {ok}",
            """{"code":200}""") with { Request = "91 94 a1'P' a1'U' a1'b' a1'e'" },

        // Transactions
        ["create transaction"] = Of(() => CreateTransaction("U", "p", -1), "v1/createTransaction", "a1'U' a1'p' d2 ffffffff", $"92 {ok} a1't'", """{"code":200,"transactionInfo":"t"}"""),
        ["query transaction"] = Of(() => QueryTransaction("U", "t"), "v1/queryTransaction", "a1'U' a1't'", $"93 {ok} a1't' a1'p'", """{"code":200,"transactionId":"t","productId":"p"}"""),
        ["query transactions"] = Of(() => QueryMultiTransaction("U", ["t", "u"]), "v1/queryMultiTransaction", "a1'U' 92 a1't' a1'u'", $"92 {ok} 91 93 a1't' a1'p' 03",
            """{"code":200,"transactionInfos":[{"id":"t","productId":"p","status":3}]}"""),
        ["query open id"] = Of(() => QueryWeChatOpenId("c"), "v1/weChatQuerySession", "a1'c'", $"92 {ok} a1'o'", """{"code":200,"openId":"o"}"""),

        // Groups
        ["join group"] = Of(() => GroupJoin(join), "v3/joinGroup", $"{platform} a1'U' d3 0000000000000001 d3 ffffffffffffffff a0 d2 00000003 d2 00000002",
            $"95 {ok} a1'g' 83 a1'b' a1'1' a1'a' a1'2' a1'b' a1'3' 04 c0", """{"code":200,"groupId":"g","memberInfoDict":{"b":"3","a":"2"},"level":4}"""),
        ["query group"] = Of(() => GroupQuery("g", -1), "v3/queryGroup", $"{platform} a1'g' d2 ffffffff", "94 d1 01f4 a1'g' 80 04", """{"code":500,"level":0}"""),
        ["query group by window"] = Of(() => GroupQueryByCode(new() { userId = "U", startTime = 1, endTime = 2, category = 2, level = 3 }), "v3/queryGroupByCode",
            $"{platform} a1'U' d3 0000000000000001 d3 0000000000000002 d2 00000002 d2 00000003", $"94 {ok} a1'g' 80 04",
            """{"code":200,"groupId":"g","memberInfoDict":{},"level":4}"""),
        ["save in group"] = Of(() => GroupSaveData("U", "g", "{}", 2), "v2/saveDataToGroup", $"{platform} a1'U' a1'g' a2'{{}}' d2 00000002", $"92 {ok} a1'x'", """{"code":200}"""),

        // Senior groups
        ["join senior group"] = Of(() => SeniorGroupJoin(1, "U", "{}"), "v1/joinSeniorGroup", $"{platform} a1'U' a2'{{}}' d2 00000001",
            $"92 {ok} 92 9a a1'g' a1'c' 01 02 03 04 05 81 a1'a' a1'1' 80 81 a1'x' a1'y' 93 80 92 92 a1'b' a1'1' 92 a1'a' a1'2' 06",
            """{"code":200,"seniorGroup":{"id":"g","code":"c","category":1,"level":2,"maxMemberCount":3,"validTimeInSecond":4,"calculateTimeInSecond":5,"memberInfoDict":{"a":"1"},"completedMemberInfoDict":{},"groupAwardDict":{"x":"y"}}"""
            + ""","seniorGroupTop":{"memberInfoDict":{"b":"1","a":"2"},"userTopIndex":6,"topAwardDict":{}}}"""),
        ["query senior group"] = Of(() => SeniorGroupQuery("", "g", 1), "v1/querySeniorGroup", $"{platform} a0 a1'g' d2 00000001", "92 d1 0194 a1'x'", """{"code":404}"""),
        ["save in senior group"] = Of(() => SeniorGroupSaveData("U", "g", "{}", 1), "v1/saveDataSeniorGroup", $"{platform} a1'U' a1'g' a2'{{}}' d2 00000001", $"91 {ok}", """{"code":200}"""),
        ["collect senior awards"] = Of(() => SeniorGroupAward("U", "g", 1), "v1/completeAwardSeniorGroup", $"{platform} a1'U' a1'g' d2 00000001", $"93 {ok} 92 01 a1'x' 92 02 a1'y'",
            """{"code":200,"awardInfoDict":{"group":{"index":1,"awardItemId":"x"},"top":{"index":2,"awardItemId":"y"}}}"""),

        // Mail
        ["read mail"] = Of(() => EmailRead("U", "m"), "v1/readUserEmail", "a1'U' a1'm'", $"92 {ok} a1'x'", """{"code":200}"""),
        ["complete mail"] = Of(() => EmailComplete("U", "m", null), "v1/completeUserEmail", "a1'U' a1'm' a2'{}'", $"91 {ok}", """{"code":200}"""),
        ["complete mails"] = Of(() => EmailMultiComplete("U", ["m", "n"], "d"), "v1/multiCompleteUserEmail", "a1'U' 92 a1'm' a1'n' a1'd'", $"91 {ok}", """{"code":200}"""),
        ["query mail"] = Of(() => EmailQuery("U"), "v2/queryUserEmail", "a1'U' a2'en'", $"92 {ok} 92 c0 c0", """{"code":200,"userEmailsList":[]}"""),
        ["query mail, none there"] = Of(() => EmailQuery("U"), "v2/queryUserEmail", "a1'U' a2'en'", $"92 {ok} 90", """{"code":200}"""),

        // Team messages
        ["query messages"] = Of(() => TeamQueryMsg("U", ""), "v2/queryTeamMsg", "a1'U' a0", $"95 {ok} 07 a1'5' c3 91 96 a1'm' 05 a1's' a1'n' a1'c' 06",
            """{"code":200,"teamMsgList":[{"id":"m","category":5,"md5SenderId":"s","senderNickname":"n","content":"c","createTime":6}],"serverTime":7,"teamMsgMd5":"5","isUpdate":true}"""),
        ["query messages, none new"] = Of(() => TeamQueryMsg("U", "5"), "v2/queryTeamMsg", "a1'U' a1'5'", $"94 {ok} 07 a1'5' c2",
            """{"code":200,"teamMsgList":[],"serverTime":7,"teamMsgMd5":"5","isUpdate":false}"""),
        ["chat"] = Of(() => TeamChat("U", "c"), "v1/chatInTeam", "a1'U' a1'c'", "92 d1 0193 c0", """{"code":403,"teamMsgList":[],"serverTime":0}"""),
        ["ask for help"] = Of(() => TeamApplyHelps("U", -5), "v2/applyHelpInTeam", "a1'U' d2 fffffffb", $"93 {ok} 07 91 96 a1'm' 04 a1's' a1'n' a1'c' 06",
            """{"code":200,"teamMsgList":[{"id":"m","category":4,"md5SenderId":"s","senderNickname":"n","content":"c","createTime":6}],"serverTime":7}"""),
        ["ask for help, a message missing"] = Of(() => TeamApplyHelps("U", 1), "v2/applyHelpInTeam", "a1'U' d2 00000001", $"93 {ok} 07 91 c0", "null"),
        ["give a life"] = Of(() => TeamGivingLife("U", "m"), "v1/givingLifeInTeam", "a1'U' a1'm'", $"92 {ok} c3", """{"code":200}"""),

        // Teams
        ["create team"] = Of(() => TeamCreate("U", newTeam), "v1/createTeam", "a1'U' a1'l' a1'n' a0 d2 00000002 d2 0000000f a2'{}'", $"9c d1 03ed {team} 81 a1'a' a1'1'",
            """{"code":1005,"team":""" + teamRecord + ""","memberDictionary":{"a":"1"}}}"""),
        ["edit team"] = Of(() => TeamEdit("U", editedTeam), "v1/editTeam", "a1'U' a1'l' a1'd' d2 00000007 d2 0000000f", $"92 {ok} c0", """{"code":200}"""),
        ["join team"] = Of(() => TeamJoin("U", "t"), "v2/joinTeam", "a1'U' a1't'", $"9c d1 03ed {team} 80", """{"code":1005,"team":""" + noTeam + "}"),
        ["leave team"] = Of(() => TeamLeave("U"), "v1/leaveTeam", "a1'U'", $"91 {ok}", """{"code":200}"""),
        ["kick from team"] = Of(() => TeamKickMember("U", "k"), "v1/kickTeamMember", "a1'U' a1'k'", $"91 {ok}", """{"code":200}"""),
        ["query teams"] = Of(() => TeamQuery("U"), "v2/queryTeam", "a1'U'", $"92 {ok} 91 95 a1't' a1'l' a1'n' 1e 02",
            """{"code":200,"teamBaseInfoList":[{"id":"t","logo":"l","name":"n","maxMemberCount":30,"curMemberCount":2}]}"""),
        ["query team"] = Of(() => TeamQueryInfo("t"), "v2/queryTeamInfo", $"{platform} a1't'", $"9c {ok} {team} 80", """{"code":200,"team":""" + teamRecord + "}}"),
        ["search team"] = Of(() => TeamSearch("n"), "v2/searchTeam", $"{platform} a1'n'", "92 d1 0194 c0", """{"code":404,"teamBaseInfoList":[]}"""),
        ["add admin"] = Of(() => TeamAddAdmin("U", "k"), "v1/addTeamAdmin", "a1'U' a1'k'", $"92 {ok} 92 a1'a' a1'k'", """{"code":200,"adminList":["a","k"]}"""),
        ["remove admin"] = Of(() => TeamRemoveAdmin("U", "k"), "v1/removeTeamAdmin", "a1'U' a1'k'", "92 d1 0194 c0", """{"code":404}"""),

        // Team events
        ["query battle"] = Of(() => QueryTeamBattleInfo(""), "v1/queryTeamBattleInfo", "a0", $"96 {ok} a1'b' 07 05 91 a1'x' 93 93 a1'a' c3 a1'1' 90 93 a1'b' c2 a1'2'",
            """{"code":200,"battleId":"b","validTime":5,"endTime":7,"teamMemberList":[{"md5UserId":"a","userData":"1","isBan":true},{"md5UserId":"b","userData":"2","isBan":false}],"globalList":["x"]}"""),
        ["query past battle"] = Of(() => QueryHistoryTeamBattleInfo("b", "U"), "v1/queryHistoryTeamBattleInfo", "a1'b' a1'U'", $"92 {ok} c0", """{"code":200,"validTime":0,"endTime":0}"""),
        ["query treasure"] = Of(() => QueryTeamTreasureInfo("U"), "v1/queryTeamTreasureInfo", "a1'U'", $"97 {ok} 91 93 a1'a' c2 a1'1' a1't' 07 05 02 03",
            """{"code":200,"treasureId":"t","validTime":5,"endTime":7,"level":2,"sumItemCount":3,"teamMemberList":[{"md5UserId":"a","userData":"1","isBan":false}]}"""),
        ["query past treasure"] = Of(() => QueryHistoryTeamTreasureInfo("T", "U"), "v1/queryHistoryTeamTreasureInfo", "a1'T' a1'U'", $"97 {ok} a1't' 90 07 05 02 03", "null"),
        ["complete treasure"] = Of(() => CompleteTeamTreasure("T", "U"), "v1/completeTeamTreasure", "a1'U' a1'T'", $"92 {ok} c0", """{"code":200}"""),
        ["query team flags"] = Of(() => QueryUserTeamData("U"), "v1/queryUserTeamData", "a1'U'", $"92 {ok} 95 c3 c2 c3 c2 c3",
            """{"code":200,"userTeamData":{"isBattleOpen":true,"isBattleLessMinMember":false,"isBattleBan":true,"isTreasureOpen":false,"isTreasureChangeTeam":true}}"""),
    };
}
