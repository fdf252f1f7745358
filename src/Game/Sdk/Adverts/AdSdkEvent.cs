/*
 * The shape of the handlers that AdSdk calls with an advert's data.
 */
namespace MatchGame;

public delegate void AdSdkEvent(AdSdkData adData);
