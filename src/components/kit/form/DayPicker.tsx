/*
 * Shows one month as a grid of days, with buttons that turn to the months before and after it. The
 * shown month is local state, while the chosen day belongs to the parent and changes through
 * `onChange`. `words` writes names and dates in the app's language, and `isOut` applies the same
 * limits to the days and to the month buttons.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';
import { StyledText } from '../StyledText';

interface Props {
  label: string;
  value: Date;
  min?: Date;
  max?: Date;
  onChange: (day: Date) => void;
}

const WEEK = [0, 1, 2, 3, 4, 5, 6];

export function DayPicker({ label, value, min, max, onChange }: Props) {
  // Set from `value` once; a later `value` in another month doesn't turn the page. It stays at the
  // first day of a month, on which the sums below rely.
  const [month, setMonth] = useState(() => dayjs(value).startOf('month'));
  const first = month.startOf('week');
  // Blank cells before the first day plus the days of the month, in whole weeks: 31 days from a
  // Friday on need (5 + 31) / 7, rounded up to 6 rows. `day()` counts from Sunday, where dayjs
  // starts a week by default.
  const weeks = Math.ceil((month.day() + month.daysInMonth()) / WEEK.length);
  const words = (day: dayjs.Dayjs, options: Intl.DateTimeFormatOptions) =>
    day.toDate().toLocaleDateString(i18n.language, options);
  // Compares whole days, so the time in `min` and `max` doesn't matter and both limits can be
  // chosen themselves.
  const isOut = (day: dayjs.Dayjs) =>
    (min !== undefined && day.isBefore(min, 'day')) || (max !== undefined && day.isAfter(max, 'day'));

  const turn = (by: number) => {
    const next = month.add(by, 'month');
    // Tests the day nearest to the shown month: with `min` on 15 May, May can be reached from June
    // because 31 May is not before it, but April is off because 30 April is.
    const isOff = isOut(by < 0 ? next.endOf('month') : next);
    return (
      <PressableElement
        label={words(next, { month: 'long', year: 'numeric' })}
        disabled={isOff}
        onPress={() => setMonth(next)}
        style={[styles.turn, isOff && styles.out]}
      >
        <Ionicons name={by < 0 ? 'chevron-back' : 'chevron-forward'} size={20} color={palette.white} />
      </PressableElement>
    );
  };
  return (
    <View role="group" aria-label={label} style={styles.picker}>
      <View style={styles.head}>
        {turn(-1)}
        <StyledText aria-live="polite" size="label">
          {words(month, { month: 'long', year: 'numeric' })}
        </StyledText>
        {turn(1)}
      </View>
      <View aria-hidden style={styles.week}>
        {WEEK.map(day => (
          <Text key={day} style={[styles.cell, styles.name]}>
            {words(first.add(day, 'day'), { weekday: 'short' })}
          </Text>
        ))}
      </View>
      {Array.from({ length: weeks }, (_, week) => (
        <View key={week} style={styles.week}>
          {WEEK.map(weekday => {
            const day = first.add(week * WEEK.length + weekday, 'day');
            // Blank cells keep the first and last days under their weekdays.
            if (!day.isSame(month, 'month')) return <View key={weekday} style={styles.cell} />;
            const isChosen = day.isSame(value, 'day');
            // `onChange` gets the start of the day in local time; the time of day in `value` is
            // not kept.
            return (
              <PressableElement
                key={weekday}
                label={words(day, { dateStyle: 'long' })}
                accessibilityState={{ selected: isChosen }}
                disabled={isOut(day)}
                onPress={() => onChange(day.toDate())}
                style={[styles.cell, styles.day, isChosen && styles.chosen, isOut(day) && styles.out]}
              >
                <Text style={styles.number}>{day.date()}</Text>
              </PressableElement>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { padding: 10, borderRadius: 12, backgroundColor: palette.whiteAlpha[6] },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row' },
  cell: { flex: 1 },
  name: { ...TEXT_STYLES.small, paddingVertical: 6, textAlign: 'center' },
  day: { height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  chosen: { backgroundColor: palette.blue[375] },
  out: { opacity: 0.3 },
  number: { ...TEXT_SIZES[15], color: palette.white, fontVariant: ['tabular-nums'] },
});
