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

/** Rates are between 0 and 1, and earnings are in US dollars. */
export interface StorylineInsights {
  totals?: Partial<Record<InsightMetric, number>>;
  /** Values for a diagram, in chronological order. */
  series?: (Partial<Record<InsightMetric, number>> & { label: string })[];
  /** Views and clicks by the list in which the story was shown. */
  bySource?: Record<string, { impressions?: number; clicks?: number; ctr?: number }>;
}
