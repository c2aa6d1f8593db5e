import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { Press } from '../Press';

export type GradientColors = readonly [string, string, ...string[]];
export type GradientLocations = readonly [number, number, ...number[]];

export interface SheetButtonsProps {
  onConfirm?: () => void;
  confirmButtonText?: string;
  isConfirmDisabled?: boolean;
  confirmButtonIcon?: ReactNode;
  buttonGradientColors?: GradientColors;
  buttonGradientStart?: LinearGradientPoint;
  buttonGradientEnd?: LinearGradientPoint;
  buttonBorderGradientColors?: GradientColors;
  buttonBorderGradientLocations?: GradientLocations;
  buttonBorderGradientStart?: LinearGradientPoint;
  buttonBorderGradientEnd?: LinearGradientPoint;
  /** A round button at the left of the confirm button. */
  showSecondaryButton?: boolean;
  onSecondaryPress?: () => void;
  secondaryButtonIcon?: ReactNode;
  secondaryButtonSize?: number;
  /** What a screen reader says for the round button. */
  secondaryButtonLabel?: string;
  secondaryButtonGradientColors?: GradientColors;
  secondaryButtonGradientStart?: LinearGradientPoint;
  secondaryButtonGradientEnd?: LinearGradientPoint;
  secondaryButtonBorderGradientColors?: GradientColors;
  secondaryButtonBorderGradientLocations?: GradientLocations;
  secondaryButtonBorderGradientStart?: LinearGradientPoint;
  secondaryButtonBorderGradientEnd?: LinearGradientPoint;
}

const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };
const off: GradientColors = [palette.blueGray[700], palette.blueGray[700]];
const glowingRim: GradientColors = [
  palette.pink[250],
  palette.indigoAlpha[0],
  palette.indigoAlpha[0],
  palette.blue[75],
];

interface Place {
  /** What the row keeps between itself and the sheet's bottom edge. */
  bottom: number;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** The row under a sheet's body: what one came to do, and perhaps a round button beside it. */
export function SheetButtons({ bottom, onLayout, ...props }: SheetButtonsProps & Place) {
  const { confirmButtonText = 'Confirm', isConfirmDisabled = false, secondaryButtonSize = 48 } = props;
  return (
    <View onLayout={onLayout} style={[styles.row, { paddingBottom: bottom }]}>
      {props.showSecondaryButton && (
        <Press
          label={props.secondaryButtonLabel}
          onPress={props.onSecondaryPress}
          style={{ width: secondaryButtonSize, height: secondaryButtonSize }}
        >
          <Rimmed
            width={2}
            rim={props.secondaryButtonBorderGradientColors ?? glowingRim}
            rimLocations={props.secondaryButtonBorderGradientLocations ?? [0, 0.49, 0.62, 1]}
            rimStart={props.secondaryButtonBorderGradientStart}
            rimEnd={props.secondaryButtonBorderGradientEnd}
            fill={props.secondaryButtonGradientColors ?? [palette.navy[475], palette.navy[475]]}
            fillStart={props.secondaryButtonGradientStart}
            fillEnd={props.secondaryButtonGradientEnd}
          >
            {props.secondaryButtonIcon}
          </Rimmed>
        </Press>
      )}
      <Press
        label={confirmButtonText}
        disabled={isConfirmDisabled}
        onPress={props.onConfirm}
        style={[styles.confirm, !isConfirmDisabled && styles.glow]}
      >
        <Rimmed
          width={1.5}
          rim={isConfirmDisabled ? off : (props.buttonBorderGradientColors ?? gradients.pinkNavyBlue)}
          rimLocations={isConfirmDisabled ? undefined : props.buttonBorderGradientLocations}
          rimStart={props.buttonBorderGradientStart}
          rimEnd={props.buttonBorderGradientEnd}
          fill={isConfirmDisabled ? off : (props.buttonGradientColors ?? gradients.darkBlueToIndigo)}
          fillStart={props.buttonGradientStart}
          fillEnd={props.buttonGradientEnd}
        >
          {props.confirmButtonIcon}
          <Text numberOfLines={1} style={[styles.label, isConfirmDisabled && styles.labelOff]}>
            {confirmButtonText}
          </Text>
        </Rimmed>
      </Press>
    </View>
  );
}

interface RimmedProps {
  width: number;
  rim: GradientColors;
  rimLocations?: GradientLocations;
  rimStart?: LinearGradientPoint;
  rimEnd?: LinearGradientPoint;
  fill: GradientColors;
  fillStart?: LinearGradientPoint;
  fillEnd?: LinearGradientPoint;
  children: ReactNode;
}

function Rimmed({ width, children, ...look }: RimmedProps) {
  const { rim, rimLocations, rimStart = left, rimEnd = right, fill, fillStart = left, fillEnd = right } = look;
  return (
    <>
      {/* Where the rim is transparent, the fill reaches the edge. */}
      <LinearGradient colors={fill} start={fillStart} end={fillEnd} style={[StyleSheet.absoluteFill, styles.round]} />
      <LinearGradient
        colors={rim}
        locations={rimLocations}
        start={rimStart}
        end={rimEnd}
        style={[styles.rim, { padding: width }]}
      >
        <LinearGradient colors={fill} start={fillStart} end={fillEnd} style={styles.fill}>
          {children}
        </LinearGradient>
      </LinearGradient>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  confirm: { flex: 1, height: 48, borderRadius: 99 },
  glow: { boxShadow: `0 4px 20px ${palette.brandBlueAlpha[50]}` },
  round: { borderRadius: 99 },
  rim: { flex: 1, borderRadius: 99 },
  fill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 99,
  },
  label: { flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 15 },
  labelOff: { color: palette.whiteAlpha[70] },
});
