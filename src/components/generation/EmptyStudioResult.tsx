/*
 * Provides what a studio shows before there is a result: a full placeholder with picture, framed
 * icon, title and hint, and a compact version with only hint and picture. Both use the same
 * painter image and take children for further content below. In both, a negative bottom margin
 * lets the picture reach over what follows it.
 */
import painter from '@assets/vesk/renvi/renvi_excitement.webp';
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { radialGradientStyle } from '@/helpers/look/gradientStyle';

interface Props {
  icon: ComponentProps<typeof Ionicons>['name'];
  title: string;
  hint: string;
  /**
   * Placed below the hint at full width; without children the wrapper is left out, and its top
   * margin with it.
   */
  children?: ReactNode;
}

/** The placeholder scrolls if the space is too small, so that it never covers earlier results. */
export const EmptyStudioResult = ({ icon, title, hint, children }: Props) => (
  <ScrollView contentContainerStyle={styles.middle}>
    <ExcitedAssistantPicture />
    <View style={styles.place}>
      <Ionicons aria-hidden name={icon} size={64} color={palette.blue[100]} />
    </View>
    <StyledText size="title">{title}</StyledText>
    <StyledText size="note" style={styles.hint}>
      {hint}
    </StyledText>
    {children && <View style={styles.more}>{children}</View>}
  </ScrollView>
);

/**
 * Exported on its own too. Its bottom margin of -48 comes along, so whatever is placed after it
 * moves up under the picture.
 */
export const ExcitedAssistantPicture = () => <Picture source={painter} contentFit="contain" style={styles.painter} />;

/** Variant of `EmptyStudioResult` for phones, shown above the form. */
export const EmptyStudioHint = ({ hint, children }: { hint: string; children: ReactNode }) => (
  <View>
    <View style={styles.greeting}>
      <StyledText size="label" style={styles.invitation}>
        {hint}
      </StyledText>
      <Picture source={painter} contentFit="contain" style={styles.small} />
    </View>
    {children}
  </View>
);

/**
 * `flexGrow` lets `middle` fill the scroll view, so that short content is centred while tall
 * content still scrolls. In `middle` the picture's margin of -48 meets the gap of 8, which leaves
 * an overlap of 40. The gradient ends in the frame's own colour with "00" added as its alpha
 * digits, which requires that palette entry to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  more: { width: '100%', alignItems: 'center', marginTop: 20 },
  place: {
    width: '70%',
    maxWidth: 240,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: palette.blueAlpha[45],
    backgroundColor: palette.navy[650],
    ...radialGradientStyle('circle at 50% 50%', palette.brandBlueAlpha[50], `${palette.navy[650]}00`),
  },
  painter: { width: 170, height: 170, marginBottom: -48 },
  greeting: { flexDirection: 'row', alignItems: 'center', paddingLeft: 4 },
  invitation: { flex: 1 },
  small: { width: 96, height: 96, marginBottom: -26, marginRight: 4 },
  hint: { maxWidth: 320, textAlign: 'center' },
});
