namespace MatchGame;

/// <summary>Knows the player's device, country and remote settings, and hears the back key.</summary>
public interface IUtilityAgent
{
    /// <summary>Comes once. Remote settings are known from then on.</summary>
    event Action<string>? OnInitializedEvent;

    event Action<string>? OnBackButtonClickCallBack;

    /// <summary>A remote setting; empty when there is none of that name.</summary>
    string getOnlineParameters(string key);

    /// <summary>The country's two letters.</summary>
    string getGeo();

    /// <summary>The same for as long as the game is installed.</summary>
    string getGAID();

    /// <summary>The advertising network that brought the player; empty when none did.</summary>
    string getPlayerSourceNetwork();

    string getPlayerSourceCampaign();

    /// <summary>The player's country asks for consent before data are gathered.</summary>
    bool isEu();

    void setPolicyResult(bool agreed);

    /// <summary>Asks the player for a review in the store.</summary>
    void rateUs();
}
