/*
 * Draws the badge chips of a character and the dialog that explains each of them. Pressing a chip
 * stores its key in a single piece of state, and each dialog compares that state with its own key,
 * so the two can never be open together. The visibility chip is drawn for every character, the 18+
 * chip only when nsfw is set.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BadgeChip } from '@/components/detail/BadgeChip';
import { GlyphIcon } from '@/components/kit/Glyph';
import { InfoModal } from '@/components/kit/modal/InfoModal';
import { palette } from '@/constants/palette';
import { capitaliseWord } from '@/helpers/text/words';
import { BADGE_WARNING_COLOR, getVisibilityIcon, getVisibilityTextKey } from '@/services/storyline/storylineBadges';
import type { Character } from '@/types/character';

export function CharacterBadges({ character }: { character: Character }) {
  const { t } = useTranslation();
  const [open, setOpen] = useState<'nsfw' | 'visibility' | null>(null);
  // These defaults replace undefined fields and affect just the chip colour and the description
  // key: no status counts as approved, no visibility is described as private. The icon and text
  // helpers receive the whole character, so they don't see the defaults.
  const { nsfw, visibility = 'private', status = 'approved' } = character;
  const glyph = getVisibilityIcon(character);
  const close = () => setOpen(null);
  return (
    <>
      {nsfw && (
        <BadgeChip
          badge={{ key: 'nsfw', color: palette.red[600], text: '18+', label: 'characters.nsfw' }}
          onPress={() => setOpen('nsfw')}
        />
      )}
      <BadgeChip
        badge={{
          key: 'visibility',
          color: status === 'approved' ? palette.whiteAlpha[20] : BADGE_WARNING_COLOR,
          glyph,
          text: getVisibilityTextKey(character),
          label: 'characters.visibility',
        }}
        onPress={() => setOpen('visibility')}
      />
      <InfoModal
        visible={open === 'nsfw'}
        onClose={close}
        icon={<GlyphIcon glyph={['material', '18-up-rating']} size={32} color={palette.red[425]} />}
        title={t('characters.nsfw')}
        description={t('characters.nsfwDescription')}
      />
      <InfoModal
        visible={open === 'visibility'}
        onClose={close}
        icon={<GlyphIcon glyph={glyph} size={32} color={palette.blue[100]} />}
        title={t('characters.visibility')}
        description={t(`characters.visibility${capitaliseWord(visibility)}Description`)}
      />
    </>
  );
}
