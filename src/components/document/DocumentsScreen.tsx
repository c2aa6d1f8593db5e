/*
 * Shows every known document as a coloured card in a grid, and pressing a card pushes that
 * document's route. The list, icons, colours and routes all come from the shared constants, so a
 * new entry there appears here without further work. The screen also accepts a document key in the
 * route parameters and then redirects straight to that document.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { LinearGradient } from 'expo-linear-gradient';
import { type Href, Redirect, router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { PressableElement } from '@/components/kit/PressableElement';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DOCUMENT_LABEL_KEYS, DOCUMENTS, type DocumentEntry } from '@/constants/legalPages';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { findDocumentByKey } from './DocumentContent';

/**
 * The open parameter holds a document key. A known key redirects at once, and an unknown or absent
 * one falls through to the grid. The hooks stay above that early return, because React needs them
 * to run in the same order on each render.
 */
export function DocumentsScreen() {
  const { open } = useRouteParams<{ open?: string }>();
  const { isDesktopLayout } = useLayoutContext();
  const asked = findDocumentByKey(open);
  if (asked) return <Redirect href={asked.route as Href} />;
  return (
    <BodyContainer avoidKeyboard={false}>
      <ScrollView contentContainerStyle={[styles.grid, isDesktopLayout && styles.wideGrid]}>
        {DOCUMENTS.map(entry => (
          <View key={entry.key} style={isDesktopLayout ? styles.quarter : styles.half}>
            <DocumentCard document={entry} height={isDesktopLayout ? 220 : 180} />
          </View>
        ))}
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * The height is a minimum, so a long label can make the card taller instead of being cut off.
 */
function DocumentCard({ document, height }: { document: DocumentEntry; height: number }) {
  const { t } = useTranslation();
  const { key, icon, cardColors, route } = document;
  const label = t(DOCUMENT_LABEL_KEYS[key]);
  // The casts here and on the routes only satisfy the stricter library types. The compiler
  // therefore does not check that an icon name or route in the constants exists.
  const glyph = icon as keyof typeof Ionicons.glyphMap;
  return (
    <PressableElement onPress={() => router.push(route as Href)} style={styles.press}>
      <LinearGradient
        colors={cardColors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.card, { minHeight: height }]}
      >
        <View style={styles.faint}>
          <Ionicons aria-hidden name={glyph} size={100} color={palette.whiteAlpha[12]} />
        </View>
        <View style={styles.circle}>
          <Ionicons aria-hidden name={glyph} size={28} color={palette.white} />
        </View>
        <Text style={styles.label}>{label}</Text>
        <View style={styles.footer}>
          <Text style={styles.open}>{t('common.open')}</Text>
          <Ionicons aria-hidden name="arrow-forward" size={15} color={palette.white} />
        </View>
      </LinearGradient>
    </PressableElement>
  );
}

/**
 * Gutters come from padding inside each cell and not from a column gap, which would push the
 * percentage widths past 100% and wrap the last card. Two half cells meet with 6 + 6 = 12 between
 * cards, equal to the row gap, and two quarter cells with 10 + 10 = 20, again equal to theirs. The
 * large faint icon reaches 8 beyond the corner and is clipped by the card's hidden overflow.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 6, paddingTop: 20, paddingBottom: 30, rowGap: 12 },
  wideGrid: { paddingHorizontal: 14, rowGap: 20 },
  half: { width: '50%', paddingHorizontal: 6 },
  quarter: { width: '25%', paddingHorizontal: 10 },
  press: { borderRadius: 20 },
  card: { justifyContent: 'flex-end', gap: 8, overflow: 'hidden', padding: 16, borderRadius: 20 },
  faint: { position: 'absolute', top: -8, right: -8, pointerEvents: 'none' },
  circle: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[20],
  },
  label: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Poppins-Medium' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  open: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Regular' },
});
