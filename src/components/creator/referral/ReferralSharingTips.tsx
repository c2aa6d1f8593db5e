/*
 * Shows a collapsible panel of suggestions on where to share a referral code. A constant table
 * describes the places, and the component turns each into an icon with a title and text, plus link
 * pills where communities are given. The only state is whether the panel is open, and it starts
 * closed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionPill } from '@/components/kit/ActionPill';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { REFERRAL_COMMUNITIES } from '@/constants/referral';
import { openLink } from '@/services/openLink';
import { GradientPanel } from '../GradientPanel';

/**
 * The const assertion keeps titles and texts as literal translation keys and glyphs as fixed
 * pairs. Only the first place has communities, so the field must be tested for before use. Titles
 * also serve as React keys and have to be unique.
 */
const PLACES = [
  {
    glyph: ['ion', 'chatbubbles'],
    title: 'referral.strategyRedditTitle',
    text: 'referral.strategyRedditDesc',
    communities: REFERRAL_COMMUNITIES,
  },
  { glyph: ['ion', 'film'], title: 'referral.strategyClipsTitle', text: 'referral.strategyClipsDesc' },
  { glyph: ['ion', 'people'], title: 'referral.strategyCircleTitle', text: 'referral.strategyCircleDesc' },
  {
    glyph: ['community', 'magic-staff'],
    title: 'referral.strategyCreatorTitle',
    text: 'referral.strategyCreatorDesc',
  },
] as const;

export function ReferralSharingTips() {
  const { t } = useTranslation();
  // Kept locally, so the panel is closed again after a remount.
  const [isOpen, setOpen] = useState(false);
  // The suggestions are not rendered at all while closed, and the header reports its state to
  // screen readers, since the chevron is hidden from them. Community names are stored bare: the
  // "r/" of the label and the address are both built around the name, so a prefix in the table
  // would appear twice.
  return (
    <GradientPanel>
      <PressableElement accessibilityState={{ expanded: isOpen }} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <StyledText size="title" style={styles.title}>
          {t('referral.whereToShare')}
        </StyledText>
        <Ionicons aria-hidden name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={palette.white} />
      </PressableElement>
      {isOpen && (
        <>
          <StyledText>{t('referral.whereToShareDesc')}</StyledText>
          {PLACES.map(({ glyph, title, text, ...place }) => (
            <View key={title} style={styles.place}>
              <GlyphIcon glyph={glyph} size={22} color={palette.pink[250]} />
              <View style={styles.words}>
                <StyledText size="label">{t(title)}</StyledText>
                <StyledText>{t(text)}</StyledText>
                {'communities' in place && (
                  <View style={styles.communities}>
                    {place.communities.map(name => (
                      <ActionPill
                        key={name}
                        icon={['ion', 'logo-reddit']}
                        label={`r/${name}`}
                        onPress={() => openLink(`https://www.reddit.com/r/${name}/`)}
                      />
                    ))}
                  </View>
                )}
              </View>
            </View>
          ))}
        </>
      )}
    </GradientPanel>
  );
}

/**
 * The header keeps a touch height of at least 44, while its negative margins let it take up only
 * 44 - 16 = 28 in the layout, so the closed panel stays slim.
 */
const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: -8 },
  title: { flex: 1 },
  place: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  communities: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6 },
});
