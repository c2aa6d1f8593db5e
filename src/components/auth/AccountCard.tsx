/*
 * Centres a framed card in a scrollable page. Taps on controls inside work while the keyboard is
 * open, because keyboardShouldPersistTaps is 'handled'.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FramedCard } from '@/components/kit/FramedCard';
import { gradients } from '@/constants/palette';

/** A page with one card in its middle. */
export const AccountCard = ({ children }: { children: ReactNode }) => (
  <BodyContainer>
    <ScrollView contentContainerStyle={styles.middle} keyboardShouldPersistTaps="handled">
      <FramedCard frame={gradients.blueToSalmonSubtle} style={styles.card} contentStyle={styles.inside}>
        {children}
      </FramedCard>
    </ScrollView>
  </BodyContainer>
);

/**
 * flexGrow stretches the content to at least the height of the scroll view, so a short card is
 * centred and a tall one can still scroll.
 */
const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 440 },
  inside: { gap: 12, padding: 24 },
});
