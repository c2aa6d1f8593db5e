/*
 * Provides the two layers of a dialog with input fields: `FormDialog` is the window with its
 * padding, and `DialogForm` goes inside it to handle submission.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form } from '../form/Form';
import { ReusableModal } from '../ReusableModal';

interface Props {
  visible: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

export const FormDialog = ({ visible, title, onClose, children }: Props) => (
  <ReusableModal visible={visible} title={title} autoHeight maxWidth={480} onClose={onClose}>
    <View style={styles.body}>{children}</View>
  </ReusableModal>
);

export const DialogForm = ({ onSubmit, children }: { onSubmit: () => void; children: ReactNode }) => (
  <Form onSubmit={onSubmit} style={styles.form}>
    {children}
  </Form>
);

/**
 * The gap appears twice because a container spaces only its direct children, and a form is a
 * single child of the body.
 */
const styles = StyleSheet.create({
  body: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 20,
  },
  form: { gap: 14 },
});
