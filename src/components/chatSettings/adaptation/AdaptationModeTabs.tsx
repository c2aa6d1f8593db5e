/*
 * Draws one icon tab for each generation mode in `AUTO_GEN_OPTIONS`. It keeps no state: the parent
 * passes the shown mode and changes it through `onChange`, so a press moves the highlight only
 * once the parent has answered.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AutoGenerationIcon } from '@/components/chat/AutoGenerationIcon';
import { PressableElement } from '@/components/kit/PressableElement';
import { AUTO_GEN_OPTIONS } from '@/constants/autoGenModes';
import { palette } from '@/constants/palette';
import type { AutoGenMode } from '@/types/chatSettings';

export function AdaptationModeTabs({ value, onChange }: { value: AutoGenMode; onChange: (mode: AutoGenMode) => void }) {
  const { t } = useTranslation();
  return (
    <View role="tablist" style={styles.row}>
      {AUTO_GEN_OPTIONS.map(option => {
        // The icons have no visible text, so the label and the selected state are what a screen
        // reader has to go by.
        const isShown = option.mode === value;
        return (
          <PressableElement
            key={option.mode}
            label={t(option.labelKey)}
            accessibilityRole="tab"
            accessibilityState={{ selected: isShown }}
            onPress={() => onChange(option.mode)}
            style={[styles.tab, isShown && styles.shown]}
          >
            <AutoGenerationIcon option={option} size={23} color={isShown ? palette.white : palette.blueGray[200]} />
          </PressableElement>
        );
      })}
    </View>
  );
}

/**
 * The margin of -1 lets a tab's 2-pixel underline cover the row's 1-pixel line. Tabs that aren't
 * shown have the same underline in transparent, so an icon doesn't shift when its tab is selected.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: palette.whiteAlpha[12] },
  tab: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -1,
    borderBottomWidth: 2,
    borderBottomColor: palette.transparent,
  },
  shown: { borderBottomColor: palette.pink[250] },
});
