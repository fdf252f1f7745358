/*
 * Answers UserSaveData; with code 200 serverUserInfo stays null.
 */
namespace Nimbrel.response;

public sealed class Res_UserSaveData() : UserReply(Constants.code_100);
