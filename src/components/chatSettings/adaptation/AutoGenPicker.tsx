/*
 * Shows the automatic generation modes as a card of checkbox chips and turns a press into a
 * settings update. The modes that are on come from the context's settings, while the guest flag
 * and the list of disabled modes come from the store; together they decide whether a chip looks
 * checked, dimmed or can't be pressed. A press goes through the guarded toggle, which may ask
 * about the price first, then sends the new mode list and tells the parent when a mode was
 * switched on.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AutoGenerationIcon } from '@/components/chat/AutoGenerationIcon';
import { Card } from '@/components/kit/form/Card';
import { PressableElement } from '@/components/kit/PressableElement';
import { AUTO_GEN_OPTIONS, computeNextAutoGenModes } from '@/constants/autoGenModes';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { fontSizeToFitWords } from '@/helpers/look/fontSizeToFit';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { confirmAutoGenPrice } from '@/services/chat/adaptation/autoGen';
import type { AutoGenMode } from '@/types/chatSettings';
import type { AdaptationSectionProps } from './adaptationSettingsContext';

export function AutoGenPicker({
  desk: context,
  onSwitchedOn,
}: AdaptationSectionProps & { onSwitchedOn: (mode: AutoGenMode) => void }) {
  const { t } = useTranslation();
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  // Modes listed here lose their chip's press handling only while they are off; see isOff below.
  const unused = useAppSelector(({ setting }) => setting.chat.disabledAutoGenModes);
  const { autoGenModes: modes = [] } = context.settings;
  // The names follow the order of AUTO_GEN_OPTIONS, not the order in which modes were switched on,
  // and a stored mode without an option is left out.
  const summary = AUTO_GEN_OPTIONS.filter(({ mode }) => modes.includes(mode)).map(({ labelKey }) => t(labelKey));

  // Only switching video on asks for confirmation; switching it off, or toggling another mode,
  // goes straight to the update. A declined price returns before anything is written, so the
  // parent isn't notified either.
  const toggle = context.guarded(async (mode: AutoGenMode) => {
    const isOn = modes.includes(mode);
    if (mode === 'video' && !isOn && !(await confirmAutoGenPrice(mode))) return;
    // The update isn't awaited, so the callback below runs without waiting for it to finish.
    void context.onSettingsUpdate({ autoGenModes: computeNextAutoGenModes(modes, mode) }, true);
    // isOn was read before the update, so false here means that this press switched the mode on.
    if (!isOn) onSwitchedOn(mode);
  });
  return (
    <Card
      icon={<Ionicons name="sparkles" size={22} color={palette.pink[250]} />}
      title={t('chatSettings.immersion.title')}
      summary={isGuest ? undefined : summary.join(' + ')}
      description={t('chatSettings.immersion.description')}
    >
      <View style={styles.chips}>
        {AUTO_GEN_OPTIONS.map(option => {
          const { mode, labelKey } = option;
          // Guests see each chip unchecked and dimmed whatever the settings hold. Being a guest
          // doesn't disable the chip, so the press still reaches the guarded toggle.
          const isOn = !isGuest && modes.includes(mode);
          // Modes that are hidden on this device can still be switched off, because each reply costs credits for them.
          const isOff = !isOn && unused.includes(mode);
          return (
            <PressableElement
              key={mode}
              label={t(labelKey)}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isOn }}
              disabled={isOff}
              onPress={() => toggle(mode)}
              style={[styles.chip, isOn && styles.on, (isOff || isGuest) && styles.off]}
            >
              <AutoGenerationIcon option={option} size={24} color={isOn ? palette.white : palette.blue[100]} />
              <Text
                aria-hidden
                numberOfLines={2}
                style={[styles.label, { fontSize: fontSizeToFitWords(t(labelKey), 13, 13) }, isOn && styles.labelOn]}
              >
                {t(labelKey)}
              </Text>
            </PressableElement>
          );
        })}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexGrow: 1,
    flexBasis: '30%',
    minHeight: 76,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  on: { borderColor: palette.pink[250], backgroundColor: palette.pinkAlpha[50] },
  off: { opacity: 0.45 },
  label: {
    ...TEXT_SIZES[13],
    color: palette.whiteAlpha[80],
    textAlign: 'center',
    ...webStyle({ wordBreak: 'keep-all' }),
  },
  labelOn: { color: palette.white },
});
