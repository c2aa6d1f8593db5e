export const COMMENTS_PAGE_SIZE = 10;
export const REPLIES_PAGE_SIZE = 5;
export const INITIAL_COMMENTS_PAGE_SIZE = 1;

/** Maximum length of a comment. Text fields accept 50 more characters and highlight the excess. */
export const COMMENT_MAX_CHARS = 1000;
export const COMMENT_EDIT_WINDOW_MS = 300_000;
export const MAX_REPLY_DEPTH = 6;

/** Icons are names of Material Icons; labels are the translations of `common.sort.VALUE`. */
export const COMMENT_SORT_OPTIONS = [
  { value: 'best', icon: 'whatshot' },
  { value: 'top', icon: 'arrow-upward' },
  { value: 'new', icon: 'schedule' },
  { value: 'controversial', icon: 'warning' },
  { value: 'old', icon: 'history' },
  { value: 'hot', icon: 'local-fire-department' },
] as const;
export type CommentSort = (typeof COMMENT_SORT_OPTIONS)[number]['value'];

export const REPORT_OPTION_KEYS = [
  'sexual',
  'violence',
  'hate',
  'illegal',
  'child',
  'spam',
  'copyrighted',
  'others',
] as const;
export type ReportReason = (typeof REPORT_OPTION_KEYS)[number];
