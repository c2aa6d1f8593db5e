/*
 * Types the responses of the creator statistics. The list of all content has no page count and
 * signals further entries with `hasMore`; its items and the chart data can be missing.
 */
import type { StorylineInsights } from '../insights';
import type { ContentStats, CreatorProfileStats, EarningsChart, EngagementTrends, TopContent } from '../statistics';

export interface StatisticsAnswers {
  'GET creator-stats/profile': CreatorProfileStats;
  'GET creator-stats/engagement-trends': EngagementTrends;
  'GET creator-stats/top-content': TopContent;
  'GET creator-stats/all-content': { items?: ContentStats[]; hasMore?: boolean };
  'GET creator-stats/storyline-insights': StorylineInsights;
  'GET earnings/user/chart': { data?: EarningsChart };
}
