import type { MainSectionProps } from '../main/MainSetting';

/** How replies are written. */
export function GenerationSettingsCard(_props: MainSectionProps) {
  return null;
}
