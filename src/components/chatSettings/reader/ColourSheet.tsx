/*
 * Lets the user pick the colour of one part of the chat from swatches, a colour picker or a text
 * field. All three feed `take`, which updates the local `colour` at once, so that the sheet
 * follows the finger, and passes valid colours to a throttled writer that saves them to the store.
 * The local value is read from the store only when the sheet mounts; from then on data flows from
 * the sheet to the store. Closing needs no confirmation, as changes are already saved or are
 * flushed on unmount.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { HsvColorPicker } from '@/components/kit/colourPicker/HsvColorPicker';
import { EditInput } from '@/components/kit/form/EditInput';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { CHAT_BACKGROUND_SWATCHES, CHAT_TEXT_COLOR_DEFAULTS, CHAT_TEXT_SWATCHES } from '@/constants/chatText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { createThrottle } from '@/helpers/flow/throttle';
import { setChatBackgroundColor, setChatTextColor } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import {
  type ColouredChatPart,
  getChatBackgroundColour,
  getChatTextColour,
  isHexColour,
  parseTypedColour,
} from './chatColours';
import { describeColour } from './describeColour';

interface Props {
  coloured: ColouredChatPart;
  title: string;
  onClose: () => void;
}

/** Limits how often a drag saves a colour, because each save renders all open chats again. */
const WRITE_MS = 100;

/**
 * The background has an action of its own, while the text colours share one that takes the part's
 * key. A null colour removes the user's choice.
 */
function createColourWriter(key: ColouredChatPart) {
  return createThrottle((color: string | null) => {
    store.dispatch(key === 'background' ? setChatBackgroundColor(color) : setChatTextColor({ key, color }));
  }, WRITE_MS);
}

/**
 * Gives an empty string if the part has no colour of its own and inherits one, so that the text
 * field starts empty and no swatch is marked.
 */
function colourNow(key: ColouredChatPart) {
  const { textColors, backgroundColor } = store.getState().setting.chat;
  const colour = key === 'background' ? getChatBackgroundColour(backgroundColor) : getChatTextColour(key, textColors);
  return isHexColour(colour) ? colour : '';
}

export function ColourSheet({ coloured, title, onClose }: Props) {
  const { t } = useTranslation();
  const [colour, setColour] = useState(() => colourNow(coloured));
  // Kept in state so that one throttle lasts for the sheet's whole life; a new one on each render
  // would not limit anything. It stays bound to the first `coloured`, so another part needs a
  // newly mounted sheet.
  const [writer] = useState(() => createColourWriter(coloured));
  // Runs `flush` as the cleanup, so that the last colour of a drag is not lost when the sheet
  // closes within the 100 ms.
  useEffect(() => writer.flush, [writer]);

  const take = (next: string) => {
    setColour(next);
    // Half-typed text such as '#ff' appears in the field but is not saved, so the chat keeps its
    // last valid colour meanwhile.
    if (isHexColour(next)) writer.push(next);
  };
  // Goes through the same writer as `take`, so that both kinds of change pass one throttle.
  const clear = () => {
    setColour('');
    writer.push(null);
  };
  // Label for screen readers, which cannot convey the swatch itself: the translated hue, wrapped
  // in its shade if it has one, then the colour code, which tells apart swatches with the same
  // name.
  const nameOf = (swatch: string) => {
    const { hue, shade } = describeColour(swatch);
    const name = t(`colours.${hue}`);
    return `${shade ? t(`colours.${shade}`, { colour: name }) : name}, ${swatch}`;
  };
  const isBackground = coloured === 'background';
  // Chooses the wording of the button that clears the colour: a part without a default falls back
  // to an inherited colour instead.
  const hasDefault = isBackground || CHAT_TEXT_COLOR_DEFAULTS[coloured] !== undefined;
  return (
    <ReusableModal visible autoHeight title={title} maxWidth={440} onClose={onClose}>
      <View style={styles.content}>
        <Text style={styles.heading}>{t('chatSettings.ui.textColorSwatches')}</Text>
        <View role="radiogroup" aria-label={t('chatSettings.ui.textColorSwatches')} style={styles.swatches}>
          {(isBackground ? CHAT_BACKGROUND_SWATCHES : CHAT_TEXT_SWATCHES).map(swatch => {
            // Ignores case, since a typed '#e18a24' is the same colour as a swatch '#E18A24'.
            const isChosen = swatch.toLowerCase() === colour.toLowerCase();
            return (
              <PressableElement
                key={swatch}
                label={nameOf(swatch)}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                onPress={() => take(swatch)}
                style={[styles.reach, isChosen && styles.chosen]}
              >
                <View style={[styles.swatch, { backgroundColor: swatch }]} />
              </PressableElement>
            );
          })}
        </View>
        <Text style={styles.heading}>{t('chatSettings.ui.textColorCustom')}</Text>
        <HsvColorPicker value={isHexColour(colour) ? colour : '#FFFFFF'} onChange={take} />
        <View style={styles.typed}>
          <View style={[styles.dot, isHexColour(colour) && { backgroundColor: colour }]} />
          <EditInput
            value={colour}
            onChangeText={text => take(parseTypedColour(text))}
            inputProps={{
              autoCapitalize: 'none',
              autoCorrect: false,
              placeholder: '#ffffff',
              accessibilityLabel: t('chatSettings.ui.textColorCustom'),
            }}
            containerStyles={styles.field}
          />
        </View>
        <PillButton
          quiet
          label={t(`chatSettings.ui.${hasDefault ? 'textColorUseDefault' : 'textColorUseInherit'}`)}
          onPress={clear}
        />
      </View>
    </ReusableModal>
  );
}

/**
 * `reach` has a transparent border of the same width as the chosen one, so marking a swatch
 * changes only the colour and does not shift its neighbours.
 */
const styles = StyleSheet.create({
  content: { gap: 14, padding: 20, paddingTop: 8 },
  heading: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginHorizontal: -6 },
  reach: { padding: 5, borderRadius: 99, borderWidth: 2, borderColor: palette.transparent },
  chosen: { borderColor: palette.blue[100] },
  swatch: { width: 34, height: 34, borderRadius: 99, borderWidth: 1, borderColor: palette.whiteAlpha[30] },
  typed: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 28, height: 28, borderRadius: 99, borderWidth: 1, borderColor: palette.whiteAlpha[30] },
  field: { flex: 1 },
});
