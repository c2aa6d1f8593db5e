/*
 * Draws a pill-shaped button that switches a text field between editing and preview. It keeps no
 * state: the parent says through `isOn` and `isBeside` what is showing, and a press is only
 * reported through `onPress`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';

interface Props {
  isOn: boolean;
  /** The preview is shown beside the field instead of replacing it. */
  isBeside: boolean;
  onPress: () => void;
}

export function PreviewToggle({ isOn, isBeside, onPress }: Props) {
  const { t } = useTranslation();
  // Icon name and translation key are chosen as a pair so that they stay in step. `isBeside`
  // matters only while the preview is on: true offers to hide it, false offers to return to
  // editing.
  const [icon, text] = !isOn
    ? (['eye-outline', 'form.preview'] as const)
    : isBeside
      ? (['eye-off-outline', 'form.hidePreview'] as const)
      : (['pencil-outline', 'common.edit'] as const);
  return (
    <PressableElement
      label={t(isOn ? 'form.toEditing' : 'form.toPreview')}
      onPress={onPress}
      style={[styles.toggle, isOn && styles.on]}
    >
      <Ionicons aria-hidden name={icon} size={16} color={palette.blue[100]} />
      <Text style={styles.text}>{t(text)}</Text>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  toggle: {
    minHeight: 40,
    marginVertical: -6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[6],
  },
  on: { backgroundColor: palette.blueAlpha[20] },
  text: { ...TEXT_SIZES[13], color: palette.blue[100] },
});
