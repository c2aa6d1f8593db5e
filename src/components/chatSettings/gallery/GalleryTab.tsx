import type { ChatInfo } from '@/types/chat';

/** Everything that the chat has shown so far, and what was made in it. */
export function GalleryTab(_props: { chatInfo: ChatInfo }) {
  return null;
}
