import type { DiceViewProps } from '../diceView.types';
import { DieSurface } from './DieSurface';
import { facesOf, PRESET_VIEW, placePresetDie, presetLights } from './presetDie';

/** A die with 4 to 12 sides. To change the type of die, mount a new view. */
export const PresetDice3DView = ({ die = 'd6', ...props }: DiceViewProps & { die?: string }) => (
  <DieSurface
    {...props}
    faces={facesOf(die)}
    view={PRESET_VIEW}
    lights={presetLights}
    place={stage => placePresetDie(stage, die)}
  />
);
