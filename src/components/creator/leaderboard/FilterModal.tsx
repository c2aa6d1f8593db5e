/*
 * Lets the user choose a month or a day for the leaderboard. The choice is a draft in FilterModal:
 * the type buttons, DayPicker and MonthPicker change only this draft, and onApply receives it when
 * the user confirms. Closing drops it. Dates travel as strings whose form depends on the type, so
 * type and date are always set together.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import dayjs from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { DayPicker } from '@/components/kit/form/DayPicker';
import { Field } from '@/components/kit/form/Field';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { momentGMT8 } from '@/helpers/text/dates';
import type { LeaderboardPeriod } from '@/types/leaderboard';

/**
 * A daily date has the form YYYY-MM-DD and a monthly one YYYY-MM.
 */
type Span = { type: LeaderboardPeriod; date: string };

interface Props extends Span {
  onApply: (span: Span) => void;
  onClose: () => void;
}

export function FilterModal({ type, date, onApply, onClose }: Props) {
  const { t } = useTranslation();
  // Starts from the applied filter. Later changes of the props do not reach it, as useState reads
  // them only on the first render.
  const [wanted, setWanted] = useState<Span>({ type, date });
  // The current day comes from momentGMT8 and not from the device's clock zone, so the latest
  // choice is the same for users everywhere.
  const now = momentGMT8();
  const today = now.format('YYYY-MM-DD');
  // Changing the type also replaces the date, since the old one has the wrong form. Daily begins
  // with yesterday and monthly with the current month: on 2024-03-01 that is 2024-02-29 or
  // 2024-03.
  const begin = (type: LeaderboardPeriod) =>
    setWanted({ type, date: type === 'daily' ? now.subtract(1, 'day').format('YYYY-MM-DD') : today.slice(0, 7) });
  // DayPicker works with Date objects, so the strings are read as noon local time. Noon is far
  // enough from midnight that a clock change of an hour cannot move the date to a neighbouring
  // day.
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('leaderboard.filterTitle')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t('leaderboard.apply')}
      onConfirm={() => onApply(wanted)}
    >
      <View style={styles.body}>
        <SingleChoiceButtons
          inLine
          title={t('leaderboard.periodLabel')}
          options={(['monthly', 'daily'] as const).map(key => ({ key, title: t(`leaderboard.period.${key}`) }))}
          value={wanted.type}
          onChange={begin}
        />
        <Field title={t(wanted.type === 'daily' ? 'leaderboard.selectDate' : 'leaderboard.selectMonth')}>
          {wanted.type === 'daily' ? (
            <DayPicker
              label={t('leaderboard.selectDate')}
              value={dayjs(`${wanted.date}T12:00`).toDate()}
              max={dayjs(`${today}T12:00`).toDate()}
              onChange={day => setWanted({ type: 'daily', date: dayjs(day).format('YYYY-MM-DD') })}
            />
          ) : (
            <MonthPicker
              value={wanted.date}
              latest={today.slice(0, 7)}
              onChange={date => setWanted({ type: 'monthly', date })}
            />
          )}
        </Field>
      </View>
    </ReusableModal>
  );
}

/**
 * Counted from 0 like the months of Date; dateOf adds the 1.
 */
const MONTHS = Array.from({ length: 12 }, (_, month) => month);

function MonthPicker({ value, latest, onChange }: { value: string; latest: string; onChange: (date: string) => void }) {
  // The year on display, taken from the chosen month at first. Turning the year chooses nothing;
  // that takes a press on a month.
  const [year, setYear] = useState(Number(value.slice(0, 4)));
  // The padding to two digits matters for the comparisons below as well: month 8 of 2024 gives
  // "2024-09", which sorts before "2024-10", while "2024-9" would not.
  const dateOf = (month: number) => `${year}-${String(month + 1).padStart(2, '0')}`;
  // Only the month's name is used, so the year is arbitrary, and day 1 exists in every month.
  const nameOf = (month: number, style: 'short' | 'long') =>
    new Date(2001, month, 1).toLocaleDateString(i18n.language, { month: style });
  // Builds the arrow for one year back or forward, labelled with the year it leads to. Years after
  // that of latest are disabled; there is no limit to the past. Comparing as text works because
  // the years have four digits.
  const turn = (by: 1 | -1) => (
    <PressableElement
      label={String(year + by)}
      disabled={String(year + by) > latest.slice(0, 4)}
      onPress={() => setYear(year + by)}
      style={[styles.turn, String(year + by) > latest.slice(0, 4) && styles.out]}
    >
      <Ionicons name={by < 0 ? 'chevron-back' : 'chevron-forward'} size={20} color={palette.white} />
    </PressableElement>
  );
  return (
    <View style={styles.picker}>
      <View style={styles.head}>
        {turn(-1)}
        <StyledText size="label" aria-live="polite">
          {String(year)}
        </StyledText>
        {turn(1)}
      </View>
      <View role="radiogroup" style={styles.months}>
        {MONTHS.map(month => {
          const date = dateOf(month);
          // Text order equals time order for this form. With latest at "2024-05", June 2024 is out
          // and May can still be chosen.
          const isOut = date > latest;
          return (
            <PressableElement
              key={month}
              label={`${nameOf(month, 'long')} ${year}`}
              accessibilityRole="radio"
              accessibilityState={{ checked: date === value, disabled: isOut }}
              disabled={isOut}
              onPress={() => onChange(date)}
              style={[styles.month, date === value && styles.chosen, isOut && styles.out]}
            >
              <StyledText size="label">{nameOf(month, 'short')}</StyledText>
            </PressableElement>
          );
        })}
      </View>
    </View>
  );
}

/**
 * A width of 25% puts four months in a row, which makes three rows.
 */
const styles = StyleSheet.create({
  body: { gap: 20, padding: 20 },
  picker: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  out: { opacity: 0.3 },
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  month: { width: '25%', height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  chosen: { backgroundColor: palette.indigo[475] },
});
