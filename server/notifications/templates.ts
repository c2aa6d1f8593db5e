/**
 * Words notices from fixed English patterns, whose names in braces are replaced by the values of
 * the event. The keys of the table are also the type of the accepted keys.
 */
export const NOTICE_TEMPLATES = {
  'referral-added': ['{username} joined with your code', 'Thank you for inviting a friend, {userName}.'],
  'purchase-success': ['Your purchase was successful', 'You received {creditedAmount} credits, {userName}.'],
  'purchase-failed': ['Your purchase did not go through', '{errorMsg}'],
  storylineApproved: ['“{title}” is published', 'Well done, {userName}! Everyone can play it now.'],
  storyline_rejected: ['“{title}” was not published', '{reason}'],
  'like-received': ['{username} likes “{contentTitle}”', 'Your {contentType} has a new like.'],
  'comment-received': ['{username} wrote about your {contentType}', '{comment}'],
} as const;
export type NoticeTemplateKey = keyof typeof NOTICE_TEMPLATES;

/**
 * A value that is missing or null becomes “…”, but an empty string is kept. For like-received with
 * only the username bo, the title is: bo likes “…”.
 */
export function fillNoticeTemplate(key: NoticeTemplateKey, told: object) {
  const words = new Map(Object.entries(told));
  const [title, body] = NOTICE_TEMPLATES[key].map(text =>
    text.replace(/\{(\w+)\}/g, (_, name) => words.get(name) ?? '…'),
  );
  return { title, body };
}
