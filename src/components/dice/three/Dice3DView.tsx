/*
 * Configures the shared die view as a d20 with its own camera, lights and model; it fills its
 * parent unless `style` overrides that.
 */
import { StyleSheet } from 'react-native';
import type { DiceViewProps } from '../diceView.types';
import { addD20ToScene, createD20Lights, D20_CAMERA_VIEW } from './d20';
import { RollableDieView } from './RollableDieView';

export const Dice3DView = ({ style, ...props }: DiceViewProps) => (
  <RollableDieView
    {...props}
    faces={20}
    view={D20_CAMERA_VIEW}
    lights={createD20Lights}
    place={addD20ToScene}
    tellsStatus
    style={[StyleSheet.absoluteFill, style]}
  />
);
