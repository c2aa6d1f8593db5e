/*
 * Gathers the first reply's price, the option switches and the invitation into one card that
 * starts folded. The header shows the price if there is an estimate and otherwise the names of the
 * switches; opening it reveals the details, the invitation and the switches, in that order.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { estimateFirstReply } from '@/services/message/costs';
import { firstTurnSwitches } from '@/services/message/firstTurn';
import { FoldHeader } from '../FoldHeader';
import type { OpenStory } from '../useOpenStory';
import { FirstReplyCost, FirstReplyDetails } from './FirstReplyCost';
import { FirstTurnToggle } from './FirstTurnToggle';

interface Props {
  story: OpenStory;
  scenario: number;
  /** Another way to play the opening, where there is one. */
  invitation: React.ReactNode;
}

/** The price and the rules of a story that begins: one line under its last words, until somebody wants to know more. */
export function Preparations({ story, scenario, invitation }: Props) {
  const { t } = useTranslation();
  const isGuest = useAppSelector(({ auth }) => Boolean(auth.user?.isAnonymous));
  const [isOpen, setOpen] = useState(false);
  // Guests get no estimate, so their header falls back to the names.
  const estimate = isGuest ? null : estimateFirstReply(story, scenario);
  const switches = firstTurnSwitches(story, isGuest);
  // With neither price nor switches there is nothing to fold, so the invitation is returned bare
  // and visible at once. In the card it appears only after opening.
  if (!estimate && !switches.length) return invitation;
  // Two switches give their translated names with a dot between them.
  const names = switches.map(({ key }) => t(`chat.${key}.name`)).join(' · ');
  // Only used when there is an estimate, since the header's label takes the names otherwise. 30
  // credits read ~30.
  const price = story.llm?.free ? t('chat.free') : `~${estimate?.credits}`;
  return (
    <View style={[styles.card, isOpen && styles.open]}>
      <FoldHeader
        label={estimate ? `${t('chat.estimatedFirstMessageCost')}: ${price}` : names}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.header}
      >
        {estimate ? (
          <FirstReplyCost story={story} estimate={estimate} />
        ) : (
          <Text numberOfLines={1} style={styles.names}>
            {names}
          </Text>
        )}
      </FoldHeader>
      {isOpen && (
        <>
          {estimate && <FirstReplyDetails story={story} estimate={estimate} />}
          {invitation}
          {switches.map(toggle => (
            <FirstTurnToggle key={toggle.key} chatId={story._id} toggle={toggle} />
          ))}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, paddingHorizontal: 12, borderRadius: 14, backgroundColor: palette.blackAlpha[30] },
  open: { paddingBottom: 12, backgroundColor: palette.blackAlpha[50] },
  header: { alignSelf: 'stretch' },
  names: { flexShrink: 1, marginRight: 'auto', color: palette.whiteAlpha[70], fontSize: 13 },
});
