/*
 * A code input with a send button inside it. The caller owns the text, the label and the sending;
 * this component only reports the press through onSend.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { FormField } from '@/components/kit/form/FormField';
import { PressableElement } from '@/components/kit/PressableElement';
import { MAX_VERIFICATION_CODE_LENGTH } from '@/constants/account';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

type Props = ComponentProps<typeof FormField> & {
  sendLabel: string;
  /**
   * When false, the button is both disabled and dimmed.
   */
  canSend: boolean;
  onSend: () => void;
};

/**
 * The rest props are spread first, so kind, maxLength and style set here win over values from the
 * caller, and the button takes the place of any children passed in.
 */
export const CodeField = ({ sendLabel, canSend, onSend, ...rest }: Props) => (
  <FormField {...rest} kind="code" maxLength={MAX_VERIFICATION_CODE_LENGTH} style={styles.field}>
    <PressableElement disabled={!canSend} onPress={onSend} style={[styles.send, !canSend && styles.off]}>
      <Text numberOfLines={1} style={styles.label}>
        {sendLabel}
      </Text>
    </PressableElement>
  </FormField>
);

const styles = StyleSheet.create({
  field: { paddingRight: 132 },
  send: {
    minWidth: 96,
    maxWidth: 150,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    marginRight: 2,
    borderRadius: 12,
    backgroundColor: palette.blueAlpha[20],
  },
  off: { opacity: 0.5 },
  label: { ...TEXT_SIZES[14], color: palette.white, fontWeight: '600' },
});
