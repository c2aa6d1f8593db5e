/*
 * Shows the facts of a gift event: description, place and dates, leaving out whichever the event
 * lacks. The dates arrive from formatGiftEventDates as one finished text, and Fact draws an icon
 * beside a small name and its value.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import type { Glyph } from '@/types/glyph';
import type { GiftEvent } from '@/types/redemption';
import { formatGiftEventDates } from './giftRules';

export function GiftEventDetails({ event }: { event: GiftEvent }) {
  const { t } = useTranslation();
  // This is an empty string if the event has neither date, which drops the whole row. With only
  // one of the two it's that date alone, without a dash.
  const dates = formatGiftEventDates(event);
  return (
    <View style={styles.facts}>
      {event.description && <StyledText>{event.description}</StyledText>}
      {event.location && (
        <Fact icon={['community', 'map-marker-outline']} name={t('redemption.event.location')} text={event.location} />
      )}
      {dates && <Fact icon={['community', 'calendar-outline']} name={t('redemption.event.date')} text={dates} />}
    </View>
  );
}

const Fact = ({ icon, name, text }: { icon: Glyph; name: string; text: string }) => (
  <View style={styles.row}>
    <GlyphIcon glyph={icon} size={20} color={palette.blue[100]} />
    <View style={styles.words}>
      <StyledText size="small">{name}</StyledText>
      <StyledText size="label">{text}</StyledText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  facts: { gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
