import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { FieldLabel, type FieldLabelProps } from './FieldLabel';

/** Each check creates a new object, so that the same error is announced again. */
export interface FieldValidationError {
  message: string;
  /**
   * After a failed submit: true for the first invalid field, which gets the focus; false for the others, which are not
   * announced to screen readers. Undefined if the field was only left: the error is announced, and the focus stays.
   */
  takesCursor?: boolean;
}

export interface FieldProps extends FieldLabelProps {
  notice?: string;
  problem?: FieldValidationError | null;
  /** Element id of the error text, for the input's `aria-describedby`. */
  problemId?: string;
  action?: ReactNode;
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const getFieldErrorAriaRole = ({ takesCursor }: FieldValidationError) =>
  takesCursor === false ? undefined : 'alert';

export function Field({ notice, problem, problemId, action, foot, style, children, ...words }: FieldProps) {
  return (
    <View style={[styles.field, style]}>
      {(words.title !== undefined || Boolean(words.tooltip) || Boolean(action)) && (
        <View style={styles.head}>
          <FieldLabel {...words} />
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
            <Text nativeID={problemId} role={getFieldErrorAriaRole(problem)} style={styles.problem}>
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
    borderRadius: 12,
    backgroundColor: palette.goldAmberAlpha[8],
  },
  noticeText: { ...TEXT_SIZES[13], flex: 1, color: palette.orange[375] },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12, paddingHorizontal: 4 },
  problem: { ...TEXT_SIZES[13], flex: 1, color: palette.red[275] },
});
