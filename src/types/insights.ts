export type InsightMetric =
  | 'impressions'
  | 'feedClicks'
  | 'ctr'
  | 'playRate'
  | 'messagesPerChatter'
  | 'chats'
  | 'messages'
  | 'likes'
  | 'saves'
  | 'comments'
  | 'earnings';

/** How a storyline has done: rates are fractions, earnings dollars. */
export interface StorylineInsights {
  totals?: Partial<Record<InsightMetric, number>>;
  /** In the order of time. */
  series?: (Partial<Record<InsightMetric, number>> & { label: string })[];
  /** By the name of the place where it was shown. */
  bySource?: Record<string, { impressions?: number; clicks?: number; ctr?: number }>;
}
