/*
 * Draws the two-tab bar of the voice editor, for generating and for saving. The chosen tab is
 * owned by the parent: a press only reports the key, and the bar changes when the new value comes
 * back.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

/**
 * Separate from the translated titles, so the parent's logic does not depend on the interface
 * language.
 */
type Tab = 'generate' | 'save';

interface Props {
  value: Tab;
  /** A voice can be saved only after a preview was generated. */
  isSaveOpen: boolean;
  onChange: (tab: Tab) => void;
}

export function EditorTabs({ value, isSaveOpen, onChange }: Props) {
  const { t } = useTranslation();
  // A plain helper called during render, not a component, so it must not use hooks. A disabled tab
  // is dimmed, ignores presses and is announced as disabled.
  const tab = (key: Tab, title: string, disabled: boolean) => (
    <PressableElement
      label={title}
      accessibilityRole="tab"
      accessibilityState={{ selected: key === value, disabled }}
      disabled={disabled}
      onPress={() => onChange(key)}
      style={[styles.tab, key === value && styles.chosen, disabled && styles.off]}
    >
      <Text style={[styles.title, key === value && styles.chosenTitle]}>{title}</Text>
    </PressableElement>
  );
  // The generate tab stays open at all times, so there is always a way back from saving.
  return (
    <View role="tablist" style={styles.bar}>
      {tab('generate', t('voiceEdit.tabGenerate'), false)}
      {tab('save', t('voiceEdit.tabSaveDetails'), !isSaveOpen)}
    </View>
  );
}

/**
 * Unchosen tabs have a transparent line of the same 2 units as the chosen one, so the title does
 * not shift when the selection moves.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  tab: {
    flex: 1,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  chosen: { borderBottomColor: palette.pink[250] },
  off: { opacity: 0.4 },
  title: { ...TEXT_SIZES[15], color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
  chosenTitle: { color: palette.white },
});
