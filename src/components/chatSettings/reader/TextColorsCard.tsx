/*
 * Shows the chat's colours with a live sample, a choice of presets, one row for each text part and
 * one for the background. The store holds the colours, and the card keeps only which part is being
 * edited. Pressing a row opens `ColourSheet` for that part; the sheet saves to the store, and the
 * selectors here then refresh the sample, the rows and the active preset.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { ColouredDot } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { CustomMarkdown } from '@/components/kit/richText/CustomMarkdown';
import { CHAT_BACKGROUND_DEFAULT, CHAT_TEXT_COLOR_KEYS, CHAT_TEXT_COLOR_PRESETS } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setChatBackgroundColor, setChatTextColors } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { ColourSheet } from './ColourSheet';
import {
  type ColouredChatPart,
  findActiveColourPreset,
  getChatBackgroundColour,
  getChatTextColour,
} from './chatColours';

export function TextColorsCard() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const textColors = useAppSelector(({ setting }) => setting.chat.textColors);
  // Resolves the stored value inside the selector, so a missing or invalid background arrives as
  // the default colour and can be compared with it below.
  const tint = useAppSelector(({ setting }) => getChatBackgroundColour(setting.chat.backgroundColor));
  // Holds the part being edited and also serves as the sheet's visibility. Null unmounts the
  // sheet, which makes it save a waiting colour and start afresh for the next part.
  const [open, setOpen] = useState<ColouredChatPart | null>(null);
  // Text colours count as changed as soon as one key is stored, even if its value equals the
  // default. The background counts only if its resolved colour differs.
  const isChanged = Object.keys(textColors).length > 0 || tint !== CHAT_BACKGROUND_DEFAULT;

  const titleOf = (key: ColouredChatPart) =>
    t(`chatSettings.ui.${key === 'background' ? 'backgroundTint' : `textColor.${key}`}`);
  // An undefined colour means that the part has neither a valid choice nor a default, so the row
  // says that it inherits its colour instead of showing a dot.
  const row = (key: ColouredChatPart, colour: string | undefined) => (
    <PressableElement key={key} aria-haspopup="dialog" onPress={() => setOpen(key)} style={styles.row}>
      <Text style={styles.label}>{titleOf(key)}</Text>
      {colour ? (
        <View style={styles.chip}>
          <ColouredDot size={24} color={colour} />
        </View>
      ) : (
        <Text style={styles.inherit}>{t('chatSettings.ui.textColorInherit')}</Text>
      )}
      <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
    </PressableElement>
  );
  // Needs both actions, because the text colours and the background are stored separately. An
  // empty object drops each stored text colour, and null drops the background.
  const reset = () => {
    dispatch(setChatTextColors({}));
    dispatch(setChatBackgroundColor(null));
  };
  // Choosing a preset replaces the whole set of text colours, including any picked by hand, but
  // leaves the background alone. If the stored colours match no preset, `value` is undefined and
  // no preset is marked.
  return (
    <Card title={t('chatSettings.ui.chatColorsTitle')} description={t('chatSettings.ui.chatColorsDescription')}>
      <View style={styles.preview}>
        <CustomMarkdown applyTextColors autoWrapDialogue fontSize={15}>
          {t('chatSettings.ui.textColorSample')}
        </CustomMarkdown>
      </View>
      <SingleChoiceButtons
        label={t('chatSettings.ui.chatColorsTitle')}
        options={CHAT_TEXT_COLOR_PRESETS.map(({ key, labelKey, labelFallback }) => ({
          key,
          title: t(labelKey, labelFallback),
        }))}
        value={findActiveColourPreset(textColors)}
        onChange={chosen =>
          dispatch(setChatTextColors({ ...CHAT_TEXT_COLOR_PRESETS.find(({ key }) => key === chosen)?.colors }))
        }
      />
      <View>
        {CHAT_TEXT_COLOR_KEYS.map(key => row(key, getChatTextColour(key, textColors)))}
        <View style={styles.line} />
        {row('background', tint)}
      </View>
      {isChanged && <PillButton quiet label={t('chatSettings.ui.resetChatColors')} onPress={reset} />}
      {open && <ColourSheet coloured={open} title={titleOf(open)} onClose={() => setOpen(null)} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  preview: { padding: 14, borderRadius: 12, backgroundColor: palette.navy[975] },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { ...TEXT_SIZES[16], flex: 1, color: palette.white },
  chip: { borderRadius: 99, borderWidth: 1, borderColor: palette.whiteAlpha[40] },
  inherit: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
  line: { height: 1, marginVertical: 6, backgroundColor: palette.whiteAlpha[12] },
});
