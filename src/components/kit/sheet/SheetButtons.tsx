/*
 * Draws a sheet's row of buttons: an optional round button, then a confirm button that takes the
 * remaining width. The row hands the same props to both, and each reads its own and fills in
 * default gradients. The bottom padding and the layout callback come from the owner, which can
 * thus measure the row and decide its distance from the edge.
 */
import type { LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import {
  GradientBorderBackground,
  type GradientColors,
  type GradientLocations,
} from '../look/GradientBorderBackground';
import { PressableElement } from '../PressableElement';

/** Maximum width in pixels, because a sheet can be as wide as a tablet. */
export const MAX_SHEET_BUTTONS_WIDTH = 560;

/**
 * Every field is optional. An icon or a handler alone doesn't bring up the secondary button; that
 * takes showSecondaryButton.
 */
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
  showSecondaryButton?: boolean;
  onSecondaryPress?: () => void;
  secondaryButtonIcon?: ReactNode;
  secondaryButtonLabel?: string;
  secondaryButtonSize?: number;
  secondaryButtonGradientColors?: GradientColors;
  secondaryButtonGradientStart?: LinearGradientPoint;
  secondaryButtonGradientEnd?: LinearGradientPoint;
  secondaryButtonBorderGradientColors?: GradientColors;
  secondaryButtonBorderGradientLocations?: GradientLocations;
  secondaryButtonBorderGradientStart?: LinearGradientPoint;
  secondaryButtonBorderGradientEnd?: LinearGradientPoint;
}

interface Place {
  bottom: number;
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * The callback sits on the padded row itself, so the height it reports includes the bottom
 * padding.
 */
export function SheetButtons({ bottom, onLayout, ...props }: SheetButtonsProps & Place) {
  return (
    <View onLayout={onLayout} style={[styles.row, { paddingBottom: bottom }]}>
      {props.showSecondaryButton && <RoundButton {...props} />}
      <ConfirmButton {...props} />
    </View>
  );
}

/**
 * Disabling replaces both gradients with one flat colour, drops the glow and dims the label.
 * Custom colours are ignored meanwhile and return once the button is enabled.
 */
function ConfirmButton({ confirmButtonText, isConfirmDisabled = false, ...props }: SheetButtonsProps) {
  const { t } = useTranslation();
  // An empty string counts as a given text and isn't replaced by the translation.
  const label = confirmButtonText ?? t('common.confirm');
  // Locations given without colours are applied to the default gradient, so the two belong
  // together.
  const rim = {
    colors: props.buttonBorderGradientColors ?? gradients.pinkNavyBlue,
    locations: props.buttonBorderGradientLocations,
    start: props.buttonBorderGradientStart,
    end: props.buttonBorderGradientEnd,
  };
  const fill = {
    colors: props.buttonGradientColors ?? gradients.darkBlueToIndigo,
    start: props.buttonGradientStart,
    end: props.buttonGradientEnd,
  };
  return (
    <PressableElement
      label={label}
      disabled={isConfirmDisabled}
      onPress={props.onConfirm}
      style={[styles.confirm, !isConfirmDisabled && styles.glow]}
    >
      <GradientBorderBackground rim={isConfirmDisabled ? off : rim} fill={isConfirmDisabled ? off : fill}>
        {props.confirmButtonIcon}
        <Text numberOfLines={1} style={[styles.label, isConfirmDisabled && styles.labelOff]}>
          {label}
        </Text>
      </GradientBorderBackground>
    </PressableElement>
  );
}

/**
 * The default size equals the fixed height of the confirm button. A larger one makes the row
 * taller, and the confirm button is then centred beside it.
 */
function RoundButton({ secondaryButtonSize: size = 48, ...props }: SheetButtonsProps) {
  return (
    <PressableElement
      label={props.secondaryButtonLabel}
      onPress={props.onSecondaryPress}
      style={{ width: size, height: size }}
    >
      <GradientBorderBackground
        rimWidth={2}
        rim={{
          colors: props.secondaryButtonBorderGradientColors ?? glow,
          locations: props.secondaryButtonBorderGradientLocations ?? [0, 0.49, 0.62, 1],
          start: props.secondaryButtonBorderGradientStart,
          end: props.secondaryButtonBorderGradientEnd,
        }}
        fill={{
          colors: props.secondaryButtonGradientColors ?? [palette.navy[475], palette.navy[475]],
          start: props.secondaryButtonGradientStart,
          end: props.secondaryButtonGradientEnd,
        }}
      >
        {props.secondaryButtonIcon}
      </GradientBorderBackground>
    </PressableElement>
  );
}

/**
 * The same colour twice gives a flat surface. Because it serves as both rim and fill, the border
 * can't be told from the inside.
 */
const off = { colors: [palette.blueGray[700], palette.blueGray[700]] } as const;
/**
 * Four colours for the four default locations in RoundButton. The middle two are equal, so the rim
 * keeps one colour from 0.49 to 0.62; adding or removing a colour means changing the locations
 * too.
 */
const glow: GradientColors = [palette.pink[250], palette.indigoAlpha[0], palette.indigoAlpha[0], palette.blue[75]];

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: MAX_SHEET_BUTTONS_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
  },
  confirm: { flex: 1, height: 48, borderRadius: 99 },
  glow: { boxShadow: `0 4px 20px ${palette.brandBlueAlpha[50]}` },
  label: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white, fontWeight: 'bold' },
  labelOff: { color: palette.whiteAlpha[70] },
});
