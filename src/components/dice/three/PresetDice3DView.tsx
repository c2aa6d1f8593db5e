import type { DiceViewProps } from '../diceView.types';
import { DieSurface } from './DieSurface';
import { facesOf, PRESET_VIEW, placePresetDie, presetLights } from './presetDie';

/** A die with four to twelve sides. Another die needs another view. */
export const PresetDice3DView = ({ die = 'd6', ...props }: DiceViewProps & { die?: string }) => (
  <DieSurface
    {...props}
    faces={facesOf(die)}
    view={PRESET_VIEW}
    lights={presetLights}
    place={stage => placePresetDie(stage, die)}
  />
);
