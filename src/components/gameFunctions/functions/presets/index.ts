import { dating } from './dating';
import { fullRules, lightRules } from './fifthEdition';
import type { Preset } from './preset';
import { survival } from './survival';

export const presets = {
  presetDndLite: lightRules,
  presetDnd: fullRules,
  presetDating: dating,
  presetSurvival: survival,
} satisfies Record<string, Preset>;
