/** What somebody has with the sister edition, and could bring along. */
export interface SisterImport {
  eligible?: boolean;
  available?: boolean;
  /** Why not. */
  reason?: string;
  sisterUsername?: string;
  summary?: Partial<Record<'following' | 'stories' | 'characters' | 'chats' | 'likes' | 'saves', number>>;
}
