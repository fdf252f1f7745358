namespace MatchGame;

public delegate void ChannelUserInfoChanged(ChannelUserInfo info);
