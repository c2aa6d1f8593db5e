/*
 * Describes what the scanner needs from a camera, a permission hook and a preview that reports
 * text through `onCode`, and supplies a version that works by typing. That version reports its
 * permission as granted from the start, so there is nothing to ask for.
 */
import { type ComponentType, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { SubmitButton } from '@/components/kit/SubmitButton';

export interface QrCamera {
  /** Undefined until the device has reported the permission. */
  usePermission: () => { isGranted: boolean | undefined; ask: () => void };
  Preview: ComponentType<{ onCode: (text: string) => void }>;
}

/** Used on devices without a camera: the user types the code. */
export const manualCodeEntry: QrCamera = { usePermission: () => ({ isGranted: true, ask() {} }), Preview: TypedCode };

/**
 * Empty text is stopped twice: the button is disabled, and `onSubmit` checks again for a submit
 * that doesn't come from the button.
 */
function TypedCode({ onCode }: { onCode: (text: string) => void }) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  return (
    <Form onSubmit={() => text && onCode(text)} style={styles.form}>
      <FormField label={t('qrScanner.typeCode')} value={text} onChangeText={setText} autoCapitalize="none" />
      <SubmitButton label={t('qrScanner.useCode')} disabled={!text} />
    </Form>
  );
}

const styles = StyleSheet.create({ form: { width: '100%', gap: 12 } });
