/*
 * Shows a row of round checkboxes for the automatic generation modes that the settings do not
 * hide. A press calls the toggle service, and the component keeps no state of its own. A checkbox
 * therefore changes when the chat's settings in the store do.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AutoGenerationIcon } from '@/components/chat/AutoGenerationIcon';
import { PressableElement } from '@/components/kit/PressableElement';
import { AUTO_GEN_OPTIONS } from '@/constants/autoGenModes';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { toggleAutoGenMode } from '@/services/chat/adaptation/autoGen';

export function AutoGenToggles() {
  const { t } = useTranslation();
  // May be undefined, for example without a loaded chat, and every box is then unchecked. A
  // fallback array inside the selector would be a new value on each run and cause needless
  // renders.
  const modes = useAppSelector(({ chat }) => chat.chatInfo?.settings?.autoGenModes);
  // Hiding a mode only removes its checkbox here; it does not switch the mode off.
  const hidden = useAppSelector(({ setting }) => setting.chat.disabledAutoGenModes);
  return (
    <View style={styles.row}>
      {AUTO_GEN_OPTIONS.filter(({ mode }) => !hidden.includes(mode)).map(option => {
        const { mode, labelKey } = option;
        const isOn = Boolean(modes?.includes(mode));
        return (
          <PressableElement
            key={mode}
            label={t(labelKey)}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isOn }}
            onPress={() => void toggleAutoGenMode(mode)}
            style={styles.area}
          >
            <View style={[styles.disc, isOn && styles.on]}>
              <AutoGenerationIcon option={option} size={16} color={palette.white} />
            </View>
          </PressableElement>
        );
      })}
    </View>
  );
}

/**
 * The area to press is 44 wide around a disc of 32, and may shrink when the row is too narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  area: { flexShrink: 1, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[20],
    backgroundColor: palette.whiteAlpha[6],
  },
  on: { borderColor: palette.pink[250], backgroundColor: palette.pinkAlpha[50] },
});
