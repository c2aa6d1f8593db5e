/*
 * Draws one reservation as a row: a coloured bar, then purpose, place and time, then the amount
 * above its status. The status decides the colour, the icon, the translated word and the sign
 * before the amount. Layout shared with the transaction rows comes from `rowStyles`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { RESERVATION_STATUS_COLORS, RESERVATION_STATUS_ICONS } from '@/constants/ledger';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatDate } from '@/helpers/text/dates';
import { formatCredits } from '@/helpers/text/format';
import { getLocalisedField } from '@/helpers/text/localised';
import type { Reservation } from '@/types/wallet';
import { getCreditPurposeName } from './getCreditPurposeName';
import { rowStyles } from './rowStyles';

export function ReservationItem({ reservation }: { reservation: Reservation }) {
  const { t } = useTranslation();
  const { amount, status, purposeType, _chatId: chat, createdAt } = reservation;
  // A status missing from the colour table falls back to blue-grey. The bar, the amount, the icon
  // and the status word all take this one colour.
  const color = RESERVATION_STATUS_COLORS[status] ?? palette.blueGray[400];
  // Empty parts are dropped before joining, so no stray separator appears: a title and a name give
  // "Title - Name", a title alone gives "Title". With neither, the result is an empty string and
  // the line is not rendered.
  const place = [getLocalisedField(chat?.storyline, 'title'), chat?.history?.name].filter(Boolean).join(' - ');
  // The sign depends on the status alone: '+' for a cancelled reservation, '~' for every other
  // one.
  return (
    <View style={rowStyles.row}>
      <View style={[styles.bar, { backgroundColor: color }]} />
      <View style={rowStyles.words}>
        <Text numberOfLines={2} style={rowStyles.title}>
          {getCreditPurposeName(purposeType)}
        </Text>
        {Boolean(place) && (
          <Text numberOfLines={1} style={rowStyles.quiet}>
            {place}
          </Text>
        )}
        <Text numberOfLines={1} style={rowStyles.quiet}>
          {formatDate(createdAt, 'h:mm A, DD MMM YYYY')}
        </Text>
      </View>
      <View style={rowStyles.amounts}>
        <Text style={[rowStyles.amount, { color }]}>
          {`${status === 'cancelled' ? '+' : '~'} ${formatCredits(amount)}`}
        </Text>
        <View style={styles.status}>
          <Ionicons aria-hidden name={RESERVATION_STATUS_ICONS[status]} size={14} color={color} />
          <Text style={[styles.word, { color }]}>{t(`reservation.status.${status}`)}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', width: 3, borderRadius: 99 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  word: TEXT_SIZES[12],
});
