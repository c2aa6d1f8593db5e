/*
 * Provides the panels of the help screen: questions with answers, contact categories and social
 * media links. The first two are accordions whose parent remembers a single open section, so
 * opening one closes the other. Contact and social entries come from functions that take the
 * translator, and both end in the same channel button, which passes its address to the link
 * service.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SettingGroup } from '@/components/kit/form/SettingRow';
import { GlyphIcon } from '@/components/kit/Glyph';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { openLink } from '@/services/openLink';
import { CollapsibleHelpSection } from './CollapsibleHelpSection';
import {
  type HelpContactCategory,
  type HelpContactChannel,
  listContactCategories,
  listSocialMediaChannels,
} from './contactChannels';

/**
 * The question text is the React key, so two questions must not share the same wording.
 */
export function QuickAnswers({ title, items }: { title: string; items: readonly { q: string; a: string }[] }) {
  // The first answer starts open. Pressing it stores null and closes everything, while pressing
  // the question at index 2 stores 2, which also closes the first.
  const [openIndex, setOpenIndex] = useState<number | null>(0);
  return (
    <SettingGroup title={title}>
      {items.map(({ q, a }, i) => (
        <CollapsibleHelpSection
          key={q}
          title={q}
          open={i === openIndex}
          onToggle={() => setOpenIndex(i === openIndex ? null : i)}
        >
          <Text style={styles.text}>{a}</Text>
        </CollapsibleHelpSection>
      ))}
    </SettingGroup>
  );
}

/**
 * All categories start closed. The open one is remembered by key and not by position, so it stays
 * the same if the list changes order between renders.
 */
export function ContactPanel() {
  const { t } = useTranslation();
  const [openKey, setOpenKey] = useState<string | null>(null);
  const categories = listContactCategories(t);
  // With no categories the whole panel goes, title included, instead of leaving an empty group.
  // This return must stay below the hooks.
  if (!categories.length) return null;
  return (
    <View style={styles.panel}>
      <SettingGroup title={`${t('help.contact')} · ${t('help.contactPrompt')}`}>
        {categories.map(category => (
          <ContactCategory
            key={category.key}
            item={category}
            open={category.key === openKey}
            onToggle={() => setOpenKey(category.key === openKey ? null : category.key)}
          />
        ))}
      </SettingGroup>
    </View>
  );
}

interface CategoryProps {
  item: HelpContactCategory;
  open: boolean;
  onToggle: () => void;
}

/**
 * Shows the main channels first and adds the secondary ones after a press on the button, which
 * then disappears. Nothing here sets the flag back, and it lives outside the collapsible content,
 * so the extra channels are still shown after closing and reopening the category. Both lists are
 * merged into one, so channel keys must be unique across the two.
 */
function ContactCategory({ item, open, onToggle }: CategoryProps) {
  const { t } = useTranslation();
  const [isMore, setMore] = useState(false);
  const { label, icon, note, channels, secondaryChannels } = item;
  return (
    <CollapsibleHelpSection title={label} icon={icon} open={open} onToggle={onToggle}>
      {note && <Text style={styles.text}>{note}</Text>}
      {[...channels, ...(isMore ? secondaryChannels : [])].map(channel => (
        <ChannelButton key={channel.key} channel={channel} />
      ))}
      {secondaryChannels.length > 0 && !isMore && (
        <PillButton quiet label={t('help.stillNeedHelp')} onPress={() => setMore(true)} />
      )}
    </CollapsibleHelpSection>
  );
}

/**
 * The description is optional and is left out of both the text and the spoken label when absent. A
 * channel's own icon background replaces the default one only when it is defined, because a later
 * undefined colour could otherwise override it.
 */
function ChannelButton({ channel: { label, desc, icon, iconBg, url } }: { channel: HelpContactChannel }) {
  return (
    <PressableElement
      accessibilityRole="link"
      label={desc ? `${label}, ${desc}` : label}
      onPress={() => openLink(url)}
      style={styles.channel}
    >
      <View style={[styles.badge, iconBg !== undefined && { backgroundColor: iconBg }]}>
        <GlyphIcon glyph={icon} size={20} color={palette.white} />
      </View>
      <View style={styles.words}>
        <StyledText size="label">{label}</StyledText>
        {desc && (
          <Text numberOfLines={1} style={styles.quiet}>
            {desc}
          </Text>
        )}
      </View>
      <Ionicons aria-hidden name="arrow-forward" size={18} color={palette.whiteAlpha[70]} />
    </PressableElement>
  );
}

/**
 * Lists the channels directly, without collapsible sections, and disappears when there are none.
 */
export function SocialMediaPanel() {
  const { t } = useTranslation();
  const places = listSocialMediaChannels(t);
  if (!places.length) return null;
  return (
    <View style={styles.panel}>
      <SettingGroup title={t('help.follow')}>
        {places.map(place => (
          <ChannelButton key={place.key} channel={place} />
        ))}
      </SettingGroup>
    </View>
  );
}

/**
 * The panel's flex lets two panels in a row share the width equally. When one of them renders
 * nothing, the other takes the whole row.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  text: { ...TEXT_SIZES[15], color: palette.blueGray[200] },
  channel: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  badge: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  words: { flex: 1 },
  quiet: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
});
