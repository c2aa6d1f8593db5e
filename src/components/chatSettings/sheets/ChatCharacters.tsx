import type { MainSectionProps } from '../main/MainSetting';

/** Who is in the story, and what they can do. */
export function ChatCharacters(_props: MainSectionProps) {
  return null;
}
