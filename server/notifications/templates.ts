/** Texts of notices. Names in braces are replaced by values. */
export const TEMPLATES = {
  'referral-added': ['{username} came with your code', 'Thank you for bringing a friend, {userName}.'],
  'purchase-success': ['Your purchase was successful', '{creditedAmount} credits are yours, {userName}.'],
  'purchase-failed': ['Your purchase did not go through', '{errorMsg}'],
  storylineApproved: ['“{title}” is published', 'Well done, {userName}: everybody can play it now.'],
  storyline_rejected: ['“{title}” was not published', '{reason}'],
  'like-received': ['{username} likes “{contentTitle}”', 'Your {contentType} has found a friend.'],
  'comment-received': ['{username} wrote about your {contentType}', '{comment}'],
} as const;
export type TemplateKey = keyof typeof TEMPLATES;

export function fillNoticeTemplate(key: TemplateKey, told: object) {
  const words = new Map(Object.entries(told));
  const [title, body] = TEMPLATES[key].map(text => text.replace(/\{(\w+)\}/g, (_, name) => words.get(name) ?? '…'));
  return { title, body };
}
