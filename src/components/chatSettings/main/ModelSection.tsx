import type { MainSectionProps } from './MainSetting';

/** The model that tells the story, what it costs and how much of the story it still sees. */
export function ModelSection(_props: MainSectionProps) {
  return null;
}
