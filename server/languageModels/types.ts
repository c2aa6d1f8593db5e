import type { LlmReview } from '@/types/llm';

/** A review with the group of models that it is about. */
export interface StoredReview extends LlmReview {
  modelGroup: string;
  /** The same in other languages; a reader is sent one of them when asking for it. */
  translated?: Record<string, string>;
  /** Of earlier versions: its stars are not in the model's. */
  isUncounted?: boolean;
}
