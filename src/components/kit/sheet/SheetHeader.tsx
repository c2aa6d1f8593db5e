/*
 * Draws the top of a sheet: a small bar, which a dialog doesn't have, and below it a row with the
 * title and the close button. Whether closing is possible is decided by the owner.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_STYLES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';

interface Props {
  title?: string;
  isDialog: boolean;
  closeDisabled: boolean;
  onClose: () => void;
}

/**
 * The text element is rendered even without a title, because its flex pushes the close button to
 * the right edge. Only the header role is dropped then.
 */
export function SheetHeader({ title, isDialog, closeDisabled, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {!isDialog && <View style={styles.indicator} />}
      <View style={[styles.row, isDialog && styles.dialogRow]}>
        <Text accessibilityRole={title ? 'header' : undefined} numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <PressableElement
          label={t('common.close', 'Close')}
          disabled={closeDisabled}
          hitSlop={10}
          onPress={onClose}
          style={[styles.close, closeDisabled && styles.off]}
        >
          <Ionicons name="close" size={22} color={palette.white} />
        </PressableElement>
      </View>
    </>
  );
}

/**
 * The row's left padding of 52 equals the close button's 44 plus the right padding of 8, so the
 * title is centred in the whole row.
 */
const styles = StyleSheet.create({
  indicator: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 8,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[30],
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingBottom: 4,
    paddingLeft: 52,
    paddingRight: 8,
  },
  dialogRow: { minHeight: 56, paddingTop: 8 },
  title: { ...TEXT_STYLES.title, flex: 1, textAlign: 'center' },
  close: { width: 44, height: 44, borderRadius: 99, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.35 },
});
