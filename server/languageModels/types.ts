import type { LlmReview } from '@/types/llm';

export interface StoredModelReview extends LlmReview {
  modelGroup: string;
  translated?: Record<string, string>;
  /** An old review whose rating isn't included in the model's average. */
  isUncounted?: boolean;
}
