/*
 * Writes events and player properties as text for the analytics agent. TrackEvent looks up the
 * event's field names, pairs each with the detail at the same position and sends the pairs joined
 * by commas. The three TrackUser methods share InternalTrackUserXXX, which turns their dictionary
 * into JSON and hands it to the agent's method they name. Both ways catch and log exceptions, so
 * that a failed report doesn't stop the game.
 */
using Engine;

namespace MatchGame;

/// <summary>Tells the publisher's analytics of the events that it knows, each value with its name, and of the player.</summary>
public sealed class TrackerVeltrix : TrackerBase
{
    /// <summary>
    /// Eight names, shared by the events about a level. Callers must give their details in this
    /// order, and a change here shifts the positions in every event built on it.
    /// </summary>
    private const string Level =
        "dungeon_id,dungeon_type,dungeon_branch,dungeon_is_sub,dungeon_stragety,dungeon_activity,dungeon_activity_level,strategy_accum";
    private const string Used = "prop_gen,item_pre_1,item_pre_2,item_pre_3,item_in_1,item_in_2,item_in_3,item_in_4";
    private const string Advert = "dungeon_id,view_reason";
    /// <summary>
    /// Eight names from Level, eight from Used and five more: 21 details are needed.
    /// </summary>
    private const string Lost = $"{Level},{Used},target_left,fail_times,revive_times,success_times,target_total";

    /// <summary>
    /// Maps an event to its field names in the order of its details. A name put in the middle moves
    /// all later values by one, so callers must change with it. Split doesn't trim, so a blank
    /// after a comma would become part of the name.
    /// </summary>
    private static readonly Dictionary<string, string[]> eventFieldsMap = new Dictionary<string, string>
    {
        ["order_finish"] = "order_id,pay_type,pay_amount,pay_reason,pay_reason_name,is_first_pay,current_gold,current_gold_pre,enter,dungeon_id,dungeon_branch,"
            + "continue_win,continue_fail,play_time,is_true_pay,pay_method",
        ["order_fail"] = "pay_amount,pay_reason,pay_reason_name,is_first_pay,current_gold,dungeon_id,continue_win,continue_fail,play_time,errcode",
        ["enter_dungeon"] = $"{Level},item_pre_1,item_pre_2,item_pre_3,fail_times,success_times,is_view_ad",
        ["dungeon_completed"] = $"{Level},prop_gen,cost_step,remain_step,get_bottle,get_coin,item_pre_1,item_pre_2,item_pre_3,item_in_1,item_in_2,item_in_3,item_in_4,"
            + "current_gold,current_bottle,collect_type,collect_count,revive_times,fail_times,success_times,star_rating,is_view_ad",
        ["dungeon_fail"] = Lost,
        ["dungeon_quit"] = Lost,
        ["dungeon_revive"] = $"{Level},{Used},revive_times,gold_cost,success_times,revive_way",
        ["dungeon_expend_coin"] = $"{Level},success_times,gold_cost",
        ["dungeon_pay"] = $"{Level},pay_reason,pay_reason_name,success_times,pay_amount",
        ["enter_store"] = "enter",
        ["buy_item"] = "enter,item_id,item_name,item_price",
        ["ad_show_button"] = Advert,
        ["ad_click_button"] = Advert,
        ["ad_start"] = Advert,
        ["ad_end"] = $"{Advert},view_complete",
        ["ad_tap"] = Advert,
        ["advert_change_strategy"] = Advert,
        ["resource_change"] = "resource_id,change_type,change_num,change_before,change_after,change_reason,dungeon_id",
        ["use_steps"] = "dungeon_id,which_step_str",
        ["collect_activity"] = "dungeon_id,activity_type,activity_level,collect_num,total_num",
        ["passcheck_open"] = "dungeon_id",
        ["passcheck_level_reach"] = "dungeon_id,activity_level,is_have_purchased",
        ["passcheck_pay"] = "dungeon_id,activity_level",
        ["sign_in_popover"] = "dungeon_id,current_gold",
        ["sign_in_success"] = "dungeon_id,current_gold",
        ["crown_count_change"] = "dungeon_id,crown_count,activity_level",
        ["settle_accounts_popup"] = "dungeon_id,crown_count,activity_level",
        ["settle_accounts_popup_club"] = "dungeon_id,activity_name,server_club_id,medal_count,medal_count_club,medal_upper_limit,activity_level,activity_level_club,"
            + "all_user_count,useful_user_count,useless_user_count",
        ["join_hotair_balloon"] = "dungeon_id,task_level,activity_level",
        ["settle_hotair_balloon"] = "dungeon_id,task_level,activity_level",
        ["exploration_start"] = "dungeon_id",
        ["exploration_finish"] = "dungeon_id,victory_level",
    }.ToDictionary(entry => entry.Key, entry => entry.Value.Split(','));

    /// <summary>
    /// Taken when the tracker is created; an agent put into NativeAgents later isn't noticed here.
    /// </summary>
    private readonly IAnalyticsAgent invoker = NativeAgents.Current.Analytics;

    /// <summary>
    /// Nothing to prepare, as the agent is already in its field.
    /// </summary>
    public override void Initialize(object? data) { }

    /// <summary>What goes wrong here is logged, and the event is lost.</summary>
    public override void TrackEvent(string eventName, string?[]? details)
    {
        // Events outside the table are dropped without a log line.
        if (!eventFieldsMap.TryGetValue(eventName, out string[]? names)) return;
        try
        {
            // Too few details end in the catch below: ad_end with two instead of three is logged
            // and not sent. Surplus details are ignored.
            if (details is null || details.Length < names.Length) throw new ArgumentException($"{names.Length} details are needed.");
            // For ad_end, the details 12, shop and 1 give
            // "dungeon_id=12,view_reason=shop,view_complete=1". A null detail leaves nothing after
            // its equals sign.
            string text = string.Join(',', names.Select((name, i) => $"{name}={details[i]}"));
            invoker.trackEvent(eventName, text);
            // Logged after the call, so this line shows that the agent took the event without an
            // exception.
            Log.Info($"veltrix_track->[{eventName}]->{text}");
        }
        catch (Exception fault)
        {
            Log.Error($"veltrix_track->[{eventName}]->打点失败->{fault.Message}");
        }
    }

    /// <summary>
    /// Takes increases, not totals. The name passed along serves the log only.
    /// </summary>
    public void TrackUserAdd(IReadOnlyDictionary<string, object> userData) => InternalTrackUserXXX(nameof(invoker.trackUserAdd), invoker.trackUserAdd, userData);

    /// <summary>
    /// For values that change, such as the current coins; TrackUserSetOnce is for those that must
    /// stay.
    /// </summary>
    public void TrackUserSet(IReadOnlyDictionary<string, object> userData) => InternalTrackUserXXX(nameof(invoker.trackUserSet), invoker.trackUserSet, userData);

    /// <summary>Keeps what is known already.</summary>
    public void TrackUserSetOnce(IReadOnlyDictionary<string, object> userData) =>
        InternalTrackUserXXX(nameof(invoker.trackUserSetOnce), invoker.trackUserSetOnce, userData);

    /// <summary>
    /// Writing the JSON is inside the try too, so a value that can't be written is logged and
    /// nothing is sent.
    /// </summary>
    private static void InternalTrackUserXXX(string eventType, Action<string> send, IReadOnlyDictionary<string, object> userData)
    {
        try
        {
            string text = Json.Write(userData);
            send(text);
            Log.Info($"veltrix_track->[{eventType}]->{text}");
        }
        catch (Exception fault)
        {
            Log.Error($"veltrix_track->[{eventType}]->打点失败->{fault.Message}");
        }
    }
}
