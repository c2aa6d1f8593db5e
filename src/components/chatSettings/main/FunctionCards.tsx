import type { MainSectionProps } from './MainSetting';

/** What the storyteller may do besides telling. */
export function FunctionCards(_props: MainSectionProps) {
  return null;
}
