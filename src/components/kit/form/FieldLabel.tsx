/*
 * Draws the words of a form field: a title with optional star and badge, and below it a note with
 * an optional link. Either part is left out when it has nothing to show. The link gets its press
 * behaviour from `linkTo`, which differs between web and native.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, type TextProps, View } from 'react-native';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import { StyledText } from '../StyledText';

export interface FieldLabelProps {
  title?: ReactNode;
  /**
   * Only adds the star; nothing is checked here.
   */
  required?: boolean;
  /**
   * Shown within the title's text, so without a title neither badge nor star appears.
   */
  badge?: string;
  tooltip?: string | null;
  link?: string;
  linkText?: string;
}

/**
 * Without `linkText` the address itself is the visible text. A link is enough to show the note,
 * even if the tooltip is null or empty.
 */
export function FieldLabel({ title, required, badge, tooltip, link, linkText = link }: FieldLabelProps) {
  return (
    <View style={styles.words}>
      {title != null && title !== '' && (
        <Text style={styles.title}>
          {title}
          {required && <Text style={styles.star}> *</Text>}
          {badge !== undefined && <Text style={styles.badge}> {badge}</Text>}
        </Text>
      )}
      {(Boolean(tooltip) || link !== undefined) && (
        <StyledText size="note">
          {tooltip}
          {link !== undefined && (
            <>
              {' '}
              <Text {...linkTo(link)} accessibilityRole="link" style={styles.link}>
                {linkText}
              </Text>
            </>
          )}
        </StyledText>
      )}
    </View>
  );
}

/**
 * Inside text, only a real browser link can be used with the keyboard. The press must not also trigger the surrounding
 * element.
 */
const linkTo = (href: string): TextProps =>
  IS_WEB
    ? ({ href, hrefAttrs: { target: '_blank', rel: 'noopener' }, onPress: () => {} } as TextProps)
    : { onPress: () => openLink(href) };

/**
 * `flexShrink` lets long words wrap instead of pushing a neighbour, such as a switch or an action
 * button, out of the row.
 */
const styles = StyleSheet.create({
  words: { flexShrink: 1, gap: 3 },
  title: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  star: { color: palette.red[275] },
  badge: { ...TEXT_SIZES[11], color: palette.blue[100], letterSpacing: 0.6 },
  link: { color: palette.blue[100], textDecorationLine: 'underline' },
});
