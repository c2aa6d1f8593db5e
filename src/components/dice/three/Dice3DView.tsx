import { StyleSheet } from 'react-native';
import type { DiceViewProps } from '../diceView.types';
import { DieSurface } from './DieSurface';
import { D20_VIEW, d20Lights, placeD20 } from './d20';

export const Dice3DView = ({ style, ...props }: DiceViewProps) => (
  <DieSurface
    {...props}
    faces={20}
    view={D20_VIEW}
    lights={d20Lights}
    place={placeD20}
    tellsStatus
    style={[StyleSheet.absoluteFill, style]}
  />
);
