import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { FieldWords, type FieldWordsProps } from './FieldWords';

/** What is wrong with a field. Each finding is a new record, so that the same one is told again. */
export interface FieldProblem {
  message: string;
  /**
   * Whoever sends the form is led to the first thing that is wrong, and told of it alone; the others (false) stand there
   * to be read. Whoever only left a field is told, and not called back.
   */
  takesCursor?: boolean;
}

export interface FieldProps extends FieldWordsProps {
  /** A warning that stands before the field. */
  notice?: string;
  problem?: FieldProblem | null;
  /** Names the finding for the control that it describes. */
  problemId?: string;
  /** At the end of the title's line. */
  action?: ReactNode;
  /** A quiet word below, such as a count; a finding stands beside it. */
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const roleOf = ({ takesCursor }: FieldProblem) => (takesCursor === false ? undefined : 'alert');

/** Everything around a control: what it is called, a warning, and what is wrong with what stands in it. */
export function Field({ notice, problem, problemId, action, foot, style, children, ...words }: FieldProps) {
  return (
    <View style={[styles.field, style]}>
      {(words.title !== undefined || Boolean(words.tooltip) || Boolean(action)) && (
        <View style={styles.head}>
          <FieldWords {...words} />
          {action}
        </View>
      )}
      {notice !== undefined && notice !== '' && (
        <View style={styles.notice}>
          <Ionicons aria-hidden name="warning-outline" size={18} color={palette.orange[375]} />
          <Text style={styles.noticeText}>{notice}</Text>
        </View>
      )}
      {children}
      {(problem || foot) && (
        <View style={styles.foot}>
          {problem && (
            <Text nativeID={problemId} role={roleOf(problem)} style={styles.problem}>
              {problem.message}
            </Text>
          )}
          {foot}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  notice: {
    flexDirection: 'row',
    gap: 10,
    padding: 12,
    borderRadius: 14,
    backgroundColor: palette.goldAmberAlpha[8],
  },
  noticeText: { flex: 1, color: palette.orange[375], fontSize: 13.5, lineHeight: 19 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12, paddingHorizontal: 4 },
  problem: { flex: 1, color: palette.red[275], fontSize: 13, lineHeight: 18 },
});
