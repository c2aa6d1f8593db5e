/*
 * Wraps ReusableModal for authentication dialogs and places an AuthHeading above the children.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { AuthHeading } from './AuthHeading';

const WIDTH = 440;

/**
 * The modal's own title and label are removed from the props because the heading draws the title
 * and the label is derived from it.
 */
type Props = Omit<ComponentProps<typeof ReusableModal>, 'title' | 'label'> & {
  title: string;
  subtitle: string;
};

/**
 * Props before the spread are defaults that a caller can override; label comes after it, so it
 * always equals the title.
 */
export const AuthSheet = ({ title, subtitle, children, ...modal }: Props) => (
  <ReusableModal autoHeight zIndex={LAYER_Z_INDEXES.auth} maxWidth={WIDTH} {...modal} label={title}>
    <View style={styles.body}>
      <AuthHeading title={title} subtitle={subtitle} />
      {children}
    </View>
  </ReusableModal>
);

const styles = StyleSheet.create({
  body: { alignSelf: 'center', width: '100%', maxWidth: WIDTH, gap: 12, paddingHorizontal: 24, paddingBottom: 16 },
});
