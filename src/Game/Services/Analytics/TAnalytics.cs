/*
 * Numbers the events that can be reported; a member without a number counts on from the one
 * before, so inserting one shifts those behind it up to the next explicit value.
 */
namespace KAVRO.Services;

/// <summary>What can be reported, by the name under which it is.</summary>
public enum TAnalytics
{
    None,
    scene_launcher_first_open, scene_launcher_open, scene_main_first_open, scene_main_open,
    level_up, quest_completed, gift, gift_toy,
    game_level_started, game_level_failed, game_level_resume_for_gems, game_level_resume_for_ads, game_level_completed,
    event_level_started, event_level_completed,
    ads_default, ads_videoRewarded,
    /// <summary>
    /// The member before is 17, so 18 belongs to nobody; the explicit numbers here and below keep
    /// such gaps, and 20, 21 and 25 to 28 are free too.
    /// </summary>
    panel_gems_more_open = 19,
    panel_coins_more_open = 22, panel_coins_more_button_buy, panel_moneybox_open,
    journey_level_started = 29, journey_star_opened, journey_closed,
    journey2_load_request, journey2_level_started, journey2_button_go_next,
    journey2_move_to_quest_start, journey2_move_to_quest_moving_delay, journey2_move_to_quest_end_1, journey2_move_to_quest_end_2,
    journey2_quest_start, journey2_quest_completed, journey2_wait_before_next_quest, journey2_quest_answer_wrong, journey2_quest_answer_correct,
    journey2_spend_points, journey2_completed,
    online_level_started, online_level_completed,
    coins_spend, gems_spend,
}
