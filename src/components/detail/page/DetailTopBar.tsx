/*
 * Lays a back button, an optional label and an optional menu button in one row over the top of a
 * picture. The row is positioned absolutely, so it takes no space and is placed by its nearest
 * positioned parent. Touches between the buttons pass through to the picture because the row
 * itself is 'box-none'. RoundButton is shared with WideDetailLayout, which uses it to step through
 * pictures.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { TEXT_ON_PICTURE_STYLE } from '@/components/kit/look/textOnPicture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  onBackPress: () => void;
  onMorePress?: () => void;
  /**
   * Attached just while onMorePress is given, since the view it points to is not rendered
   * otherwise.
   */
  moreRef?: Ref<View>;
  /** Marks a page that other users don't see like this, such as a preview. */
  label?: string;
  /** For use inside a card, without space for a status bar. */
  compact?: boolean;
}

/**
 * The row spreads its children with 'space-between', so without a menu an empty box of the
 * button's size keeps the label in the middle. The wrapper around the menu button is not
 * collapsable: Android could otherwise drop the native view that moreRef needs.
 */
export function DetailTopBar({ onBackPress, onMorePress, moreRef, label, compact = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.bar, { top: compact ? INSET : TOP }]}>
      <RoundButton label={t('common.back')} onPress={onBackPress}>
        <Ionicons name="chevron-back" size={22} color={palette.white} style={TEXT_ON_PICTURE_STYLE} />
      </RoundButton>
      {label && <Text style={styles.label}>{label}</Text>}
      {onMorePress ? (
        <View ref={moreRef} collapsable={false}>
          <RoundButton label={t('common.moreOptions')} onPress={onMorePress}>
            <MaterialIcons name="more-vert" size={22} color={palette.white} style={TEXT_ON_PICTURE_STYLE} />
          </RoundButton>
        </View>
      ) : (
        <View style={styles.button} />
      )}
    </View>
  );
}

/**
 * The disc is 38 wide, and a hitSlop of 3 on each side makes the touch area 44.
 */
export const RoundButton = ({
  label,
  onPress,
  children,
}: {
  label: string;
  onPress: () => void;
  children: ReactNode;
}) => (
  <PressableElement label={label} onPress={onPress} hitSlop={3} style={[styles.button, styles.disc]}>
    {children}
  </PressableElement>
);

const INSET = 12;
/**
 * Platforms other than iOS and Android, such as the web, get the plain inset of 12. INSET must be
 * declared first because it is read as soon as the module loads.
 */
const TOP = Platform.select({ ios: 45, android: 25, default: INSET });

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: INSET,
    right: INSET,
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  button: { width: 38, height: 38 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[30],
  },
  label: {
    ...TEXT_SIZES[12],
    overflow: 'hidden',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: palette.orangeAlpha[80],
    color: palette.black,
    fontWeight: '600',
  },
});
