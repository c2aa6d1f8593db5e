/*
 * Gathers the settings that decide how a character is found and who may see it: tags, visibility,
 * content rating and, in advanced mode, the secret mode switch. Changes go into the draft at once,
 * while saving and deleting are left to the parent through onSave and onDelete. A character with
 * hidden visibility loses both the visibility choice and the delete button. Tags can also be
 * requested from the server, and they pass through the same changeTags as tags entered by hand.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DocumentModal } from '@/components/document/DocumentModal';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { Field } from '@/components/kit/form/Field';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { addTagsUpToLimit, TagInput } from '@/components/kit/writing/tags/TagInput';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { changeDraft } from '@/services/recordDrafts';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { Tag } from '@/types/common';
import type { CharacterDraft } from './characterDraft';

/**
 * The keys double as translation keys, and '18+' is compared literally when the rating changes, so
 * renaming one means changing those places too.
 */
const RATINGS = ['sfw', 'm17', '18+'] as const;

interface Props {
  draft: CharacterDraft;
  onSave: () => void;
  onDelete: () => void;
}

export function PublishFields({ draft, onSave, onDelete }: Props) {
  const { t } = useTranslation();
  // Whether the guideline document is open; the link in the note for public characters opens it.
  const [isReading, setReading] = useState(false);
  const { place, record, change, field } = draft;
  // The default is for display: a record without a rating shows 'sfw', but nothing is written
  // until the author picks one.
  const { _id, advancedMode, visibility, contentRating = 'sfw', tags } = record;
  const isPublic = visibility === 'public';
  const isHidden = visibility === 'hidden';

  // Takes a function instead of a finished list, so the new tags are worked out from the record
  // that changeDraft hands over and not from the tags of this render. That matters for suggest,
  // whose answer arrives much later than the render it was started from.
  const changeTags = (change: (tags: readonly Tag[]) => Tag[]) =>
    changeDraft(place, record => ({ ...record, tags: change(record.tags ?? []) }));
  const suggest = () =>
    runWithLoadingLayer(async () => {
      // Sends the prompt text rather than the public description. Of the record, these three
      // fields are all the server gets.
      const { name, promptDescription, exampleDialogue } = record;
      const written = { name, promptDescription, exampleDialogue };
      const { data } = await api.post('tools/characters/generate/tags', written, {
        timeoutMs: LONG_REQUEST_TIMEOUT_MS,
      });
      // Adds the suggestions to the tags already there, up to the limit kept by addTagsUpToLimit.
      changeTags(tags => addTagsUpToLimit(tags, data));
    });

  // 'public' is listed just for a character that is public already, so that its current value can
  // be shown. A private character is offered private and unlisted.
  const visibilities = (['private', 'unlisted', ...(isPublic ? (['public'] as const) : [])] as const).map(key => ({
    key,
    title: t(`characterEdit.${key}`),
  }));
  // The rating and the nsfw flag are written together so they can't drift apart: '18+' sets nsfw
  // to true, while 'm17' and 'sfw' set it to false. The delete button needs an _id, because a
  // character that was never saved has nothing to delete on the server.
  return (
    <>
      {advancedMode && (
        <EditSwitch
          title={t('characterEdit.secretMode')}
          tooltip={t('characterEdit.secretModeTooltip')}
          {...field('secretMode')}
        />
      )}
      <Field title={t('characterEdit.tags')} tooltip={t('characterEdit.tagsInfo')}>
        <TagInput
          label={t('characterEdit.tags')}
          tags={tags}
          onChange={changeTags}
          placeholder={t('characterEdit.addCharacterTags')}
          onSuggest={() => void suggest()}
        />
      </Field>
      {!isHidden && (
        <View style={styles.group}>
          <EditSelection
            title={t('characterEdit.visibility')}
            tooltip={t('characterEdit.visibilityTooltip')}
            selection={visibilities}
            value={visibility}
            onChange={visibility => change({ visibility })}
          />
          <StyledText size="note">{t('characterEdit.publicViaStoryline')}</StyledText>
          {isPublic && (
            <View style={styles.line}>
              <StyledText size="note">{t('characterEdit.publicContentNote')}</StyledText>
              <TextLink label={t('characterEdit.publicContentNoteLink')} onPress={() => setReading(true)} />
              <StyledText size="note" style={styles.afterLink}>
                {t('characterEdit.publicContentNoteEnd')}
              </StyledText>
            </View>
          )}
        </View>
      )}
      <EditSelection
        title={t('characterEdit.contentRatingTag')}
        tooltip={t(`characterEdit.contentRatingDescriptions.${contentRating}`)}
        link={HELP_PAGE_URLS.ratings}
        linkText={t('common.learnMore')}
        selection={RATINGS.map(key => ({ key, title: t(`characterEdit.contentRatingOptions.${key}`) }))}
        value={contentRating}
        onChange={rating => change({ contentRating: rating, nsfw: rating === '18+' })}
      />
      <View style={styles.end}>
        {_id !== undefined && !isHidden && (
          <IconButton
            icon="trash-outline"
            color={palette.red[275]}
            label={t('characterEdit.deleteCharacter')}
            onPress={onDelete}
          />
        )}
        <PillButton label={t('characterEdit.save')} onPress={onSave} style={styles.save} />
      </View>
      <DocumentModal visible={isReading} onClose={() => setReading(false)} docKey="guideline" />
    </>
  );
}

/**
 * flex: 1 lets the save button fill the row, with or without the delete button beside it. The
 * negative margin draws the end of the note closer to the link.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  afterLink: { marginLeft: -6 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  save: { flex: 1 },
});
