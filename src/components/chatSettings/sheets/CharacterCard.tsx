/*
 * Draws one person of a chat as a card: picture, name, short description, state of life and stat
 * bars. It loads and changes nothing itself; the person and the summarised figures come in as
 * props, and only the signed-in user is read from the store. Presses go back to the parent through
 * two optional callbacks, and leaving one out also removes the matching control or makes it inert.
 * Bar draws both the tall health gauge and the thin ones below it.
 */
import mystery from '@assets/mystery-character.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CROP_POSITION_FOR_FACES } from '@/components/kit/look/facePosition';
import { highContrastFillProps } from '@/components/kit/look/highContrastMarkers';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { getLocalisedField, replaceUserPlainText } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import { STAT_GAIN_COLOR, STAT_LOSS_COLOR } from '@/services/message/results/statChanges';
import type { CharacterSheetSummary, CharacterStatBar } from './characterSheetSummary';
import type { ListedChatCharacter } from './listChatCharacters';

interface Props {
  person: ListedChatCharacter;
  figures: CharacterSheetSummary;
  isCurrent: boolean;
  /**
   * Dims the card and adds a line of text, but does not block presses, so the menu that enables
   * the person again stays within reach.
   */
  isDisabled: boolean;
  /**
   * Without it the main area is still drawn, but it is disabled and no longer announces a menu.
   */
  onPress?: () => void;
  /**
   * Without it the sheet button is not rendered at all.
   */
  onSheet?: () => void;
}

/** Maximum characters that are rendered. The card shows two lines, and laying out more text is slow in browsers. */
const IN_SIGHT = 1000;

export function CharacterCard({ person, figures, isCurrent, isDisabled, onPress, onSheet }: Props) {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  const { name, record, version, versionColor } = person;
  // The summary goes before the full description. The || operators let an empty string fall
  // through as well as a missing one, and the last fallback is tested after the replacement, so a
  // text that ends up empty also gets the translated placeholder.
  const description =
    replaceUserPlainText(
      getLocalisedField(record, 'descriptionSummary') || getLocalisedField(record, 'description'),
      user,
      record,
    ) || t('cards.noDescriptionSpecified');
  // Either of hp and alive may be missing, and its part of the card is then left out.
  const { hp, bars, alive } = figures;
  // The sheet button is a sibling of the main pressable, not a child, so one press never has two
  // targets nested in each other. It comes later and is positioned absolutely, which puts it on
  // top of the corner. The version is compared with undefined so that version 0 would still show.
  // The test bars.length > 0 yields a boolean; a bare length of 0 would be rendered as a number
  // outside a Text, which React Native does not allow.
  return (
    <View style={[styles.card, isCurrent && styles.current, isDisabled && styles.off]}>
      <PressableElement aria-haspopup={onPress && 'menu'} disabled={!onPress} onPress={onPress} style={styles.person}>
        <View>
          <Picture
            source={record.cover?.url ?? mystery}
            contentFit="cover"
            contentPosition={CROP_POSITION_FOR_FACES}
            style={styles.cover}
          />
          {version !== undefined && <Text style={[styles.version, { backgroundColor: versionColor }]}>v{version}</Text>}
        </View>
        <View style={styles.words}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {isCurrent && (
              <Text numberOfLines={1} style={styles.badge}>
                {user?.username || t('chatSettings.llms.current')}
              </Text>
            )}
          </View>
          {isDisabled && <Text style={styles.condition}>{t('chatSettings.main.switchedOff')}</Text>}
          <StyledText numberOfLines={2} size="note">
            {description.slice(0, IN_SIGHT)}
          </StyledText>
          {alive && (
            <View style={styles.alive}>
              <View style={[styles.dot, { backgroundColor: alive.isAlive ? STAT_GAIN_COLOR : STAT_LOSS_COLOR }]} />
              <Text style={styles.condition}>
                {alive.condition ?? t(`chatSettings.sheet.${alive.isAlive ? 'alive' : 'dead'}`)}
              </Text>
            </View>
          )}
        </View>
      </PressableElement>
      {onSheet && (
        <PressableElement label={`${t('chatSettings.sheet.open')}, ${name}`} onPress={onSheet} style={styles.sheet}>
          <Ionicons aria-hidden name="stats-chart" size={12} color={palette.blue[50]} />
          <Text style={styles.sheetText}>{t('chatSettings.sheet.open')}</Text>
        </PressableElement>
      )}
      {(hp || bars.length > 0) && (
        <View style={styles.bars}>
          {hp && <Bar gauge={hp} isTall unit={hp.unit || ' HP'} />}
          {bars.map(bar => (
            <Bar key={bar.name} gauge={bar} unit={bar.unit} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The tall form writes the amount inside the bar and leaves out the visible name; the thin form
 * puts name and amount on either side.
 */
function Bar({ gauge, unit, isTall = false }: { gauge: CharacterStatBar; unit: string; isTall?: boolean }) {
  const { name, current, max, color } = gauge;
  // No space is added before the unit, which is why the ' HP' fallback brings its own: 30 of 40
  // reads "30/40 HP".
  const amount = `${current}/${max}${unit}`;
  // The group is one element for screen readers, and its label keeps the name that the tall form
  // doesn't show. The fill is capped at full width: 30 of 40 gives 75%, while 120 of 100 would
  // give 120% and is drawn as 100%, although the text still says 120/100.
  return (
    <View accessible accessibilityLabel={`${name} ${amount}`} style={styles.gauge}>
      {!isTall && <Text style={styles.of}>{name}</Text>}
      <View style={[styles.bar, isTall && styles.tall]}>
        <View
          {...highContrastFillProps}
          style={[styles.fill, { width: `${Math.min(100, (current / max) * 100)}%`, backgroundColor: color }]}
        />
        {isTall && <Text style={styles.amount}>{amount}</Text>}
      </View>
      {!isTall && <Text style={styles.of}>{amount}</Text>}
    </View>
  );
}

/**
 * The right padding of head keeps a long name and the badge clear of the sheet button, which
 * floats over that corner. The fill is absolute, so it takes no room in the bar and the amount
 * stays centred over it.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[8],
    backgroundColor: palette.navy[650],
  },
  current: { borderColor: palette.pink[250] },
  off: { opacity: 0.4 },
  person: { flexDirection: 'row', gap: 12, padding: 10 },
  cover: { width: 64, height: 84, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  version: {
    ...TEXT_SIZES[11],
    position: 'absolute',
    left: 4,
    bottom: 4,
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 6,
    color: palette.white,
  },
  words: { flex: 1, gap: 4, justifyContent: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 84 },
  name: { ...TEXT_SIZES[16], flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  badge: {
    ...TEXT_SIZES[12],
    flexShrink: 1,
    paddingHorizontal: 8,
    borderRadius: 99,
    color: palette.navy[950],
    backgroundColor: palette.pink[250],
    fontFamily: 'Roboto-Medium',
  },
  alive: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 99 },
  condition: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80] },
  sheet: {
    position: 'absolute',
    top: 6,
    right: 6,
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 10,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[10],
  },
  sheetText: { ...TEXT_SIZES[11], color: palette.blue[50], fontFamily: 'Roboto-Medium', letterSpacing: 0.6 },
  bars: { gap: 5, paddingHorizontal: 10, paddingBottom: 10 },
  gauge: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  of: { ...TEXT_SIZES[11], color: palette.whiteAlpha[70], fontVariant: ['tabular-nums'] },
  bar: { flex: 1, height: 5, overflow: 'hidden', borderRadius: 99, backgroundColor: palette.blackAlpha[50] },
  tall: { height: 18, justifyContent: 'center' },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  amount: {
    ...TEXT_SIZES[12],
    color: palette.white,
    fontFamily: 'Roboto-Medium',
    textAlign: 'center',
    textShadowColor: palette.blackAlpha[80],
    textShadowRadius: 3,
    fontVariant: ['tabular-nums'],
  },
});
