/*
 * Lets the user choose the start and end of a date range, each with its own button and, once set,
 * a button to clear it. Pressing an end opens one shared day picker below; choosing a day reports
 * the new range and closes the picker. The range belongs to the parent, and only the end being
 * edited is kept here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import dayjs from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { DayPicker } from '@/components/kit/form/DayPicker';
import { Field } from '@/components/kit/form/Field';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import type { DateRange } from '@/constants/ledger';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatDate, setStartOrEndOfDateRange } from '@/helpers/text/dates';

interface Props {
  value: DateRange;
  /**
   * Receives the complete range, including the end that wasn't touched.
   */
  onChange: (range: DateRange) => void;
}

/**
 * Sets the order on screen. The const assertion gives picking and NAMES the exact field names
 * instead of plain strings.
 */
const ENDS = ['startDate', 'endDate'] as const;
const NAMES = { startDate: 'transaction.fromDate', endDate: 'transaction.toDate' } as const;

export function DateRangeFields({ value, onChange }: Props) {
  const { t } = useTranslation();
  // Holds one end or null, so both pickers can't be open together. Pressing the open end again
  // closes it, and pressing the other switches over, where the key on the picker makes it mount
  // anew with that end's value.
  const [picking, setPicking] = useState<(typeof ENDS)[number] | null>(null);
  return (
    <Field title={t('transaction.dateRange')}>
      <View style={styles.ends}>
        {ENDS.map(end => {
          // Null for an open end. It is then shown as a dash without a clear button, and the
          // picker starts at today, which isn't stored until a day is chosen. Clearing sets this
          // end to null and leaves the other as it was.
          const day = value[end];
          const name = t(NAMES[end]);
          const text = day ? formatDate(day, 'DD MMM YYYY') : '—';
          return (
            <View key={end} style={[styles.end, picking === end && styles.open]}>
              <PressableElement
                label={`${name} ${text}`}
                accessibilityState={{ expanded: picking === end }}
                onPress={() => setPicking(picking === end ? null : end)}
                style={styles.day}
              >
                <Ionicons aria-hidden name="calendar-outline" size={18} color={palette.blue[100]} />
                <View style={styles.words}>
                  <Text style={styles.name}>{name}</Text>
                  <Text numberOfLines={1} style={[styles.date, !day && styles.none]}>
                    {text}
                  </Text>
                </View>
              </PressableElement>
              {day && (
                <IconButton
                  icon="close"
                  size={16}
                  label={`${t('common.clear')} ${name}`}
                  onPress={() => onChange({ ...value, [end]: null })}
                />
              )}
            </View>
          );
        })}
      </View>
      {picking && (
        <DayPicker
          key={picking}
          label={t(NAMES[picking])}
          value={value[picking] ?? new Date()}
          max={new Date()}
          onChange={day => {
            // The time is cut to local midnight first, so 5 March 14:30 becomes 5 March 00:00, and
            // the helper then places that day in the range at the end being edited.
            onChange(setStartOrEndOfDateRange(value, picking, dayjs(day).startOf('day').toDate()));
            setPicking(null);
          }}
        />
      )}
    </Field>
  );
}

/**
 * The pressable is 54 high, which together with the two borders of 1 makes up the 56 of its frame.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: 'row', gap: 10 },
  end: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  open: { borderColor: palette.blue[100] },
  day: { flex: 1, minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 12 },
  words: { flex: 1, gap: 2 },
  name: { ...TEXT_SIZES[12], color: palette.whiteAlpha[70] },
  date: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
  none: { color: palette.whiteAlpha[60] },
});
