import type { DiceViewProps } from '../diceView.types';
import { addPresetDieToScene, createPresetDieLights, PRESET_DIE_CAMERA_VIEW, parseDieFaceCount } from './presetDie';
import { RollableDieView } from './RollableDieView';

/** To change the type of die, mount a new view. */
export const PresetDice3DView = ({ die = 'd6', ...props }: DiceViewProps & { die?: string }) => (
  <RollableDieView
    {...props}
    faces={parseDieFaceCount(die)}
    view={PRESET_DIE_CAMERA_VIEW}
    lights={createPresetDieLights}
    place={stage => addPresetDieToScene(stage, die)}
  />
);
