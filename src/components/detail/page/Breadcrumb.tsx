/*
 * Renders a row of labels with a separator before each one except the first; labels with an
 * onPress become links, apart from the last.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export interface Crumb {
  label: string;
  onPress?: () => void;
}

/**
 * The last crumb stands for the current page, so it stays plain text even if it has an onPress.
 * Three crumbs with handlers give two links, two separators and one text. Keys are positions, so
 * equal labels do not clash.
 */
export const Breadcrumb = ({ crumbs }: { crumbs: readonly Crumb[] }) => (
  <View style={styles.row}>
    {crumbs.map(({ label, onPress }, i) => (
      <Fragment key={i}>
        {i > 0 && <Text style={styles.between}>›</Text>}
        {onPress && i < crumbs.length - 1 ? (
          <PressableElement accessibilityRole="link" hitSlop={12} onPress={onPress}>
            <Text numberOfLines={1} style={[styles.crumb, styles.link]}>
              {label}
            </Text>
          </PressableElement>
        ) : (
          <Text numberOfLines={1} style={styles.crumb}>
            {label}
          </Text>
        )}
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginBottom: 12 },
  between: { ...TEXT_SIZES[14], color: palette.whiteAlpha[60] },
  crumb: { ...TEXT_SIZES[14], maxWidth: 320, color: palette.white, fontFamily: 'Roboto-Medium' },
  link: { color: palette.blue[100] },
});
