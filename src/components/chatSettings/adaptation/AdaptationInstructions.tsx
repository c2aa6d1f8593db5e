/*
 * Shows an optional instruction field that folds open, for whichever chat setting `settingKey`
 * names. While the user types, the field shows a local copy and sends each change to the settings;
 * on blur it saves once more and goes back to showing the stored value. Folded, it previews the
 * stored text in one line.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { ChatSettings } from '@/types/chatSettings';
import type { SettingsTabProps } from '@/types/settingsTabs';

interface Props extends Pick<SettingsTabProps, 'settings' | 'onSettingsUpdate'> {
  settingKey: keyof ChatSettings & string;
  /**
   * Only fills the default help text, so it has no effect when `desc` is given.
   */
  command?: string;
  placeholder: string;
  label?: string;
  desc?: string | null;
}

/**
 * Applied twice: by the input itself and again in `type`, which cuts a text of 503 characters to
 * its first 500.
 */
const MAX_CHARACTERS = 500;

/** Instructions are saved while the user types, so that closing the page loses nothing. */
export function AdaptationInstructions({
  settingKey,
  command,
  placeholder,
  label,
  desc = null,
  settings,
  onSettingsUpdate,
}: Props) {
  const { t } = useTranslation();
  // A setting that was never filled in counts as empty text, which also hides the preview.
  const stored = String(settings[settingKey] ?? '');
  const [isOpen, setOpen] = useState(false);
  /** Set only while the user types, so that updates from elsewhere don't overwrite the text. */
  const [typed, setTyped] = useState<string | null>(null);
  const title = label ?? t('chatCommands.defaultInstructions.label');

  // Saves the trimmed text but shows the untrimmed one. Typing "be brief " stores "be brief",
  // while the space stays in the field so that the next word can follow.
  const type = (text: string) => {
    const words = text.slice(0, MAX_CHARACTERS);
    setTyped(words);
    void onSettingsUpdate({ [settingKey]: words.trim() });
  };
  const finish = () => {
    // Leaving the field without having typed saves nothing. The second argument, `true`, asks for
    // an immediate update, unlike the updates sent during typing.
    if (typed !== null) void onSettingsUpdate({ [settingKey]: typed.trim() }, true);
    // Hands the field back to the stored value, so later updates from elsewhere show up again.
    setTyped(null);
  };
  return (
    <View style={styles.field}>
      <PressableElement
        label={`${title}, ${t('common.optional')}`}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
      >
        <Ionicons aria-hidden name={isOpen ? 'chevron-down' : 'chevron-forward'} size={18} color={palette.blue[100]} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.optional}>{t('common.optional')}</Text>
      </PressableElement>
      {isOpen ? (
        <EditInput
          value={typed ?? stored}
          onChangeText={type}
          onBlur={finish}
          tooltip={desc ?? t('chatCommands.defaultInstructions.desc', { command })}
          inputProps={{ multiline: true, maxLength: MAX_CHARACTERS, placeholder, accessibilityLabel: title }}
        />
      ) : (
        stored !== '' && (
          <Text numberOfLines={1} style={styles.preview}>
            {stored}
          </Text>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...TEXT_SIZES[16], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
  optional: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60] },
  preview: { ...TEXT_SIZES[14], marginLeft: 26, color: palette.whiteAlpha[70] },
});
