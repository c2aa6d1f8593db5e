/**
 * Supplies sample notifications as plain data, each with its texts, its payload and its
 * classification. The key is the only field that differs in every entry by design of a lookup:
 * category does not identify a template, since the successful and the failed purchase both use
 * 'credit'. Keys mix hyphens, underscores and capitals, so they have to be matched exactly as
 * written.
 */
export interface Template {
  key: string;
  label: string;
  description: string;
  /**
   * The fields depend on the template: a purchase carries the number 1000 as creditedAmount, a
   * like carries three strings.
   */
  data: Record<string, string | number>;
  isImportant: boolean;
  type: 'social' | 'finance';
  category: string;
}

/**
 * The readonly type stops callers from adding or replacing entries at compile time, but the
 * objects inside are shared and not frozen, so copy one before changing it.
 */
export const NOTIFICATION_TEMPLATES: readonly Template[] = [
  {
    key: 'referral-added',
    label: 'Referral Success',
    description: 'Successful referral bonus',
    data: { username: 'NewUser' },
    isImportant: false,
    type: 'social',
    category: 'referral',
  },
  {
    key: 'purchase-success',
    label: '💰 Purchase Success',
    description: 'Successful credit purchase',
    data: { creditedAmount: 1000 },
    isImportant: true,
    type: 'finance',
    category: 'credit',
  },
  {
    key: 'purchase-failed',
    label: '❌ Purchase Failed',
    description: 'Failed purchase notification',
    data: { errorMsg: 'Payment method declined' },
    isImportant: true,
    type: 'finance',
    category: 'credit',
  },
  {
    key: 'storylineApproved',
    label: '✅ Storyline Approved',
    description: 'Storyline approval notification',
    data: { title: 'My Epic Adventure', status: 'approved' },
    isImportant: true,
    type: 'social',
    category: 'storyline-edit-approved',
  },
  {
    key: 'storyline_rejected',
    label: '❌ Storyline Rejected',
    description: 'Storyline rejection notification',
    data: { title: 'My Epic Adventure', status: 'rejected', reason: 'Content does not meet community guidelines' },
    isImportant: true,
    type: 'social',
    category: 'storyline-edit-rejected',
  },
  {
    key: 'like-received',
    label: '👍 Like Received',
    description: 'Someone liked your content',
    data: { username: 'JohnDoe', contentType: 'storyline', contentTitle: 'My Amazing Story' },
    isImportant: false,
    type: 'social',
    category: 'like',
  },
  {
    key: 'comment-received',
    label: '💬 Comment Received',
    description: 'Someone commented on your content',
    data: {
      username: 'JaneSmith',
      contentType: 'storyline',
      comment: 'This is an amazing story! Love the plot twist.',
    },
    isImportant: false,
    type: 'social',
    category: 'comment',
  },
];
