/*
 * Lays out a scrolling page of translated text: a logo, two gradient title lines, four paragraphs,
 * a mission and a vision block, and a credit for the artist. The layout context decides the shape.
 * On desktop the paragraphs stand in one column and the other blocks in a second, while elsewhere
 * they follow one another in a single centred column. Pressing the credit hands a fixed address to
 * the link service.
 */
import artist from '@assets/AppBackground.png';
import logo from '@assets/vesk/Authentication-Logo.png';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LinearGradientText } from '@/components/kit/look/LinearGradientText';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ABOUT_US_LINKTREE_URL } from '@/constants/links';
import { HELP_HERO_GRADIENT_COLORS } from '@/constants/looks';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';

/**
 * A proper name, so it is kept out of the translations. The same constant fills the spoken label,
 * the picture's alt text and the visible line, which keeps the three in step.
 */
const ARTIST = 'Velmora Art Studio';
/**
 * Each name is both a React key and the tail of a translation key, so 'p1' reads 'aboutUs.p1'. A
 * new paragraph needs an entry here and a matching translation. The literal types let the composed
 * key be checked where the translations are typed.
 */
const PARAGRAPHS = ['p1', 'p2', 'p3', 'p4'] as const;

export function AboutUs() {
  const { t } = useTranslation();
  const { isDesktopLayout, isWideLayout } = useLayoutContext();
  // Later styles win, so the wide style lifts the 640 limit only between the narrow and desktop
  // layouts. On desktop the columns already bound the text: at the full 1200 width, less the gap
  // of 48, each gets 576, which is below 640.
  const block = [styles.block, isWideLayout && !isDesktopLayout && styles.wide];
  return (
    <BodyContainer avoidKeyboard={false}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <Picture source={logo} alt="Velmora logo" contentFit="contain" style={styles.logo} />
        <View>
          {['aboutUs.title', 'aboutUs.title2'].map(key => (
            <LinearGradientText
              key={key}
              text={t(key)}
              fontSize={28}
              fontFamily="Poppins-Bold"
              colors={HELP_HERO_GRADIENT_COLORS}
              style={styles.tagline}
            />
          ))}
        </View>
        <View style={[styles.blocks, isDesktopLayout && styles.columns]}>
          <View style={isDesktopLayout && styles.column}>
            <View style={block}>
              {PARAGRAPHS.map(name => (
                <Text key={name} style={styles.text}>
                  {t(`aboutUs.${name}`)}
                </Text>
              ))}
            </View>
          </View>
          <View style={[styles.blocks, isDesktopLayout && styles.column]}>
            {(['mission', 'vision'] as const).map(name => (
              <View key={name} style={block}>
                <Heading>{t(`aboutUs.${name}`)}</Heading>
                <Text style={styles.text}>{t(`aboutUs.${name}Description`)}</Text>
              </View>
            ))}
            <View style={block}>
              <Heading>{t('aboutUs.credit')}</Heading>
              <PressableElement
                accessibilityRole="link"
                label={t('aboutUs.creditLabel', { artist: ARTIST, applyPostProcessor: false })}
                onPress={() => openLink(ABOUT_US_LINKTREE_URL)}
                style={styles.credit}
              >
                <Picture source={artist} alt={ARTIST} contentFit="cover" style={styles.portrait} />
                <View style={styles.words}>
                  <Text style={styles.artist}>{ARTIST}</Text>
                  <Text style={styles.role}>{t('aboutUs.creditDescription')}</Text>
                </View>
              </PressableElement>
            </View>
          </View>
        </View>
      </ScrollView>
    </BodyContainer>
  );
}

/**
 * Takes plain text only and marks it as a header for screen readers, so each block can be reached
 * by heading.
 */
const Heading = ({ children }: { children: string }) => (
  <StyledText accessibilityRole="header" size="heading">
    {children}
  </StyledText>
);

/**
 * The order in the style arrays matters. The second column combines the blocks style with the
 * column style, whose automatic width must replace the 100% so that flex can split the row evenly.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 28, padding: 24, paddingBottom: 64 },
  logo: { width: 220, height: 90 },
  tagline: { lineHeight: 38, textAlign: 'center' },
  blocks: { width: '100%', alignItems: 'center', gap: 28 },
  columns: { maxWidth: 1200, flexDirection: 'row', alignItems: 'flex-start', gap: 48 },
  column: { width: 'auto', flex: 1 },
  block: { width: '100%', maxWidth: 640, gap: 14 },
  wide: { maxWidth: '100%' },
  text: { ...TEXT_SIZES[16], color: palette.blueGray[100], textAlign: 'justify' },
  credit: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14 },
  portrait: { width: 48, height: 48, borderRadius: 99 },
  words: { flex: 1 },
  artist: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Bold' },
  role: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
});
