import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { isOwner } from '@/components/detail/menuOptions';
import { GlyphIcon } from '@/components/kit/Glyph';
import { InfoModal } from '@/components/kit/InfoModal';
import { Press } from '@/components/kit/Press';
import { useRecord } from '@/components/kit/useRecord';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { type Badge, type BadgeKey, type BadgePage, badgesOf } from '@/services/storyline/badges';
import type { Storyline } from '@/types/storyline';
import { badgeInfo, type QueuePosition } from './badgeInfo';

/** What is special about a storyline. Each chip explains itself. */
export function BadgeRow({ storyline, ...page }: { storyline: Storyline } & BadgePage) {
  const { t } = useTranslation();
  const viewer = useAppSelector(({ auth }) => auth.user);
  const [open, setOpen] = useState<BadgeKey | null>(null);
  const queue = useQueuePosition(storyline, open);
  const isInsider = isOwner(viewer, storyline) || viewer?.admin === true;
  return (
    <>
      {badgesOf(storyline, page).map(badge => (
        <Chip key={badge.key} badge={badge} onPress={() => setOpen(badge.key)} />
      ))}
      {open && (
        <InfoModal {...badgeInfo(open, storyline, { t, queue, isInsider })} visible onClose={() => setOpen(null)} />
      )}
    </>
  );
}

function Chip({ badge, onPress }: { badge: Badge; onPress: () => void }) {
  const { t } = useTranslation();
  const { glyph, glyphColor = palette.white, text, color } = badge;
  const words = text && t(text);
  return (
    <Press
      label={badge.key === 'visibility' ? `${t(badge.label)}: ${words}` : t(badge.label)}
      hitSlop={{ top: 9, bottom: 9, left: 3, right: 3 }}
      onPress={onPress}
      style={[styles.chip, { backgroundColor: color }]}
    >
      {glyph && <GlyphIcon glyph={glyph} size={14} color={glyphColor} />}
      {words && <Text style={styles.text}>{words}</Text>}
    </Press>
  );
}

const WAITING = ['pending', 'reviewing', 'appealing'];

/** How long a review will take, asked for while somebody reads about it. */
function useQueuePosition(storyline: Storyline, open: BadgeKey | null) {
  const { _id, visibility, status = '', pendingRevision } = storyline;
  const isWaiting =
    open === 'visibility'
      ? visibility === 'public' && (status === 'pending' || status === 'reviewing')
      : open === 'draft' && WAITING.slice(1).includes(pendingRevision?.status ?? '');
  const { value } = useRecord({
    key: [_id, open, status, pendingRevision?.status].join(),
    enabled: isWaiting,
    load: async signal => (await api.get<QueuePosition>(`/storylines/${_id}/queue-position`, { signal })).data,
  });
  return isWaiting ? value : null;
}

const styles = StyleSheet.create({
  chip: {
    minWidth: 26,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 13,
  },
  text: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 11.5 },
});
