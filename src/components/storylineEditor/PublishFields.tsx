/*
 * Shows the publishing part of the storyline editor: tags, visibility, audience, rating, change
 * log and the save and delete buttons. Values are read from the draft record and written back to
 * the draft, while saving and deleting are left to the parent's callbacks. Public visibility is
 * the main switch, because it reveals the audience, the default character visibility and several
 * notes. The content rating, the `nsfw` flag and the SFW-only switch depend on each other, so they
 * are changed together in one write.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { DocumentModal } from '@/components/document/DocumentModal';
import { Card } from '@/components/kit/form/Card';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { EditSelection } from '@/components/kit/form/EditSelection';
import { EditSwitch } from '@/components/kit/form/EditSwitch';
import { Field } from '@/components/kit/form/Field';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { addTagsUpToLimit, TagInput } from '@/components/kit/writing/tags/TagInput';
import { SITE } from '@/config/platform';
import { HELP_PAGE_URLS } from '@/constants/links';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { LONG_REQUEST_TIMEOUT_MS } from '@/helpers/net/transport';
import { changeDraft } from '@/services/recordDrafts';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { PublishQuota } from '@/types/answers/writing';
import type { Tag } from '@/types/common';
import type { StorylineTabProps } from './storylineDraft';

/**
 * The order here is the order of the choices. Each value is also part of the translation keys for
 * its title and description, so a new rating needs both texts.
 */
const RATINGS = ['sfw', 'm17', '18+'] as const;
/**
 * 'all' exists only as a button key. The draft stores it as a null gender, and a null or missing
 * gender is shown as 'all' again.
 */
const AUDIENCES = [
  { key: 'all', icon: 'people' },
  { key: 'male', icon: 'male' },
  { key: 'female', icon: 'female' },
] as const;

interface Props extends StorylineTabProps {
  /** Number of review decisions. */
  reviews: number;
  /** Number of stories in the review queue. */
  waiting?: number;
  /**
   * Its card is drawn only while the story has no publish date. It just informs: with none
   * remaining the text changes, but the save button stays enabled.
   */
  quota?: PublishQuota;
  onSave: () => void;
  onDelete: () => void;
  /**
   * Placed after the change log and before the public tip, the quota card and the buttons.
   */
  children: ReactNode;
}

export function PublishFields({ id, draft, reviews, waiting, quota, onSave, onDelete, children }: Props) {
  const { t, i18n } = useTranslation();
  // Whether the guideline document is open. The link in the note for public stories opens it.
  const [isReading, setReading] = useState(false);
  const { place, record, change, field } = draft;
  // The defaults are for display and are not written to the draft, so a record without a rating
  // shows 'sfw' but stays without one until the user changes it.
  const { visibility, contentRating = 'sfw', sfwOnly = false, publishedAt, _id } = record;
  // Follows the draft and not the saved story, so the public fields appear as soon as the choice
  // is made.
  const isPublic = visibility === 'public';

  // Takes a function, so a change starts from the tags in the draft when it is applied. A plain
  // list made before a slow request would undo tags the user edited in the meantime.
  const changeTags = (change: (tags: readonly Tag[]) => Tag[]) =>
    changeDraft(place, storyline => ({ ...storyline, tags: change(storyline.tags ?? []) }));
  // Sends the story's texts to the server and merges the returned tags into the draft. The request
  // can take long, so it has an extended timeout and runs under the loading layer.
  const suggest = () =>
    runWithLoadingLayer(async () => {
      // Picks just the fields that describe the story, so the rest of the record is not sent. They
      // are taken from the draft, which means that unsaved text counts too.
      const { title, plotSummary, firstMessages, promptPlot, promptGuideline } = record;
      const written = { title, plotSummary, firstMessages, promptPlot, promptGuideline };
      const { data } = await api.post('tools/storylines/generate/tags', written, {
        timeoutMs: LONG_REQUEST_TIMEOUT_MS,
      });
      // Suggestions are added to the existing tags, up to the limit that the tag input applies,
      // instead of replacing them.
      changeTags(tags => addTagsUpToLimit(tags, data));
    });
  // `nsfw` is derived from the rating and has to be written with it, or the two would disagree.
  // Only '18+' sets it: choosing 'm17' after '18+' turns it back to false.
  const rate = (rating: (typeof RATINGS)[number]) => change({ contentRating: rating, nsfw: rating === '18+' });
  // Turning this on forces the 'sfw' rating in the same write, and the rating choice is disabled
  // while it is on. `smut` is reset only if it was set, so other records do not gain the field.
  // Turning it off changes nothing but `sfwOnly`: a story that was '18+' before stays 'sfw' until
  // the user picks a rating again.
  const keepSafe = (isOn: boolean) =>
    change({
      sfwOnly: isOn,
      ...(isOn && { contentRating: 'sfw' as const, nsfw: false, ...(record.smut && { smut: false }) }),
    });

  // Public is offered only where the site has publishing open. A draft that is already public then
  // matches no entry, so the selection gets undefined as its value, while the fields for public
  // stories are still shown.
  const visibilities = (
    ['private', 'unlisted', ...(SITE.storylinePublishing ? (['public'] as const) : [])] as const
  ).map(key => ({ key, title: t(`storylineEdit.${key}`) }));
  // The reset time in the user's language and the device's time zone. Without a quota there is no
  // date, but then the card that uses it is not drawn either.
  const date =
    quota && new Date(quota.resetAt).toLocaleString(i18n.language, { dateStyle: 'medium', timeStyle: 'short' });
  // Parts that need an existing record check `_id`: the delete button needs only that, while the
  // change log and the option to notify collectors also need public visibility. The queue note
  // tests `waiting` against undefined, so a queue of 0 is still reported.
  return (
    <>
      {reviews > 0 && (
        <PressableElement
          onPress={() => router.push(`/storylines/${id}/review-history` as Href)}
          style={styles.reviews}
        >
          <Ionicons
            aria-hidden
            name="time-outline"
            size={20}
            color={record.status === 'rejected' ? palette.goldenrod : palette.white}
          />
          <StyledText size="label" style={styles.grow}>
            {`${t('storylineEdit.reviewHistoryTitle')} (${reviews})`}
          </StyledText>
          <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
        </PressableElement>
      )}
      {record.advancedMode && (
        <EditSwitch
          title={t('storylineEdit.secretMode')}
          tooltip={t('storylineEdit.secretModeTooltip')}
          {...field('secretMode')}
        />
      )}
      <Field title={t('storylineEdit.tags')} required={isPublic} tooltip={t('storylineEdit.tagsInfo')}>
        <TagInput
          label={t('storylineEdit.tags')}
          tags={record.tags}
          onChange={changeTags}
          placeholder={t('storylineEdit.addStorylineTags')}
          onSuggest={() => void suggest()}
        />
      </Field>
      <View style={styles.group}>
        <EditSelection
          title={t('storylineEdit.visibility')}
          tooltip={t('storylineEdit.visibilityTooltip')}
          selection={visibilities}
          value={visibilities.find(({ key }) => key === visibility)?.key}
          onChange={visibility => change({ visibility })}
        />
        {!SITE.storylinePublishing && (
          <StyledText size="note" style={styles.amber}>
            {t('storylineEdit.publishingNotOpen', { name: SITE.name, applyPostProcessor: false })}
          </StyledText>
        )}
        {isPublic && (
          <View style={styles.line}>
            <StyledText size="note">{t('storylineEdit.publicContentNote')}</StyledText>
            <TextLink label={t('storylineEdit.publicContentNoteLink')} onPress={() => setReading(true)} />
            <StyledText size="note" style={styles.afterLink}>
              {t('storylineEdit.publicContentNoteEnd')}
            </StyledText>
          </View>
        )}
        {isPublic && waiting !== undefined && (
          <StyledText size="note" style={styles.amber}>
            {t('storylineEdit.publicQueueNote', { count: waiting })}
          </StyledText>
        )}
      </View>
      {isPublic && (
        <>
          <EditSelection
            title={t('storylineEdit.defaultCharacterVisibility')}
            tooltip={t('storylineEdit.defaultCharacterVisibilityTooltip')}
            selection={(['public', 'unlisted'] as const).map(key => ({ key, title: t(`storylineEdit.${key}`) }))}
            value={record.defaultCharacterVisibility ?? 'public'}
            onChange={defaultCharacterVisibility => change({ defaultCharacterVisibility })}
          />
          <SingleChoiceButtons
            inLine
            title={t('storylineEdit.targetAudience')}
            note={t('storylineEdit.targetAudienceTooltip')}
            options={AUDIENCES.map(({ key, icon }) => ({
              key,
              title: t(`storylineEdit.${key}`),
              icon: <Ionicons aria-hidden name={icon} size={16} color={palette.white} />,
            }))}
            value={record.targetAudience?.gender ?? 'all'}
            onChange={key => change({ targetAudience: { gender: key === 'all' ? null : key } })}
          />
        </>
      )}
      <EditSelection
        title={t('storylineEdit.contentRatingTag')}
        tooltip={t(`storylineEdit.contentRatingDescriptions.${contentRating}`)}
        link={HELP_PAGE_URLS.ratings}
        linkText={t('common.learnMore')}
        selection={RATINGS.map(key => ({ key, title: t(`storylineEdit.contentRatingOptions.${key}`) }))}
        value={contentRating}
        disabled={sfwOnly}
        onChange={rate}
      />
      <EditSwitch
        title={t('storylineEdit.sfwOnlyTag')}
        tooltip={t('storylineEdit.sfwOnlyTagTooltip')}
        link={HELP_PAGE_URLS.sfwOnly}
        linkText={t('common.learnMore')}
        value={sfwOnly}
        onValueChange={keepSafe}
      />
      {isPublic && _id !== undefined && (
        <View style={styles.group}>
          <EditInput
            title={t('storylineEdit.changeLog')}
            tooltip={t('storylineEdit.changeLogTooltip')}
            {...field('changeLog')}
            minHeight={80}
            inputProps={{ multiline: true, placeholder: t('storylineEdit.changeLogPlaceholder') }}
          />
          <PressableElement
            accessibilityRole="checkbox"
            accessibilityState={{ checked: Boolean(record.notifyCollectors) }}
            onPress={() => change({ notifyCollectors: !record.notifyCollectors })}
            style={styles.reviews}
          >
            <Ionicons
              aria-hidden
              name={record.notifyCollectors ? 'checkbox' : 'square-outline'}
              size={22}
              color={record.notifyCollectors ? palette.green[475] : palette.whiteAlpha[60]}
            />
            <StyledText style={styles.grow}>{t('storylineEdit.notifyCollectors')}</StyledText>
          </PressableElement>
        </View>
      )}
      {children}
      {isPublic && <StyledText style={styles.tip}>{t('storylineEdit.publicVisibilityTip')}</StyledText>}
      {quota && !publishedAt && (
        <Card>
          {quota.remaining > 0 ? (
            <>
              <StyledText size="label">
                {t('storylineEdit.weeklyPublishRemaining', { remaining: quota.remaining, max: quota.max })}
              </StyledText>
              <StyledText size="note">{t('storylineEdit.weeklyPublishResetNote', { date })}</StyledText>
            </>
          ) : (
            <StyledText style={styles.none}>
              {t('storylineEdit.weeklyPublishNoneLeft', { max: quota.max, date })}
            </StyledText>
          )}
        </Card>
      )}
      {publishedAt && isPublic && <StyledText size="note">{t('storylineEdit.weeklyPublishUpdateExempt')}</StyledText>}
      <View style={styles.end}>
        {_id !== undefined && (
          <IconButton
            icon="trash-outline"
            color={palette.red[275]}
            label={t('storylineEdit.deleteStoryline')}
            onPress={onDelete}
          />
        )}
        <PillButton label={t('storylineEdit.saveStoryline')} onPress={onSave} style={styles.grow} />
      </View>
      <DocumentModal visible={isReading} onClose={() => setReading(false)} docKey="guideline" />
    </>
  );
}

/**
 * `reviews` styles both the review history row and the checkbox row for collectors, so a change to
 * it affects both. `grow` lets a text or the save button fill the space its neighbours leave.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  reviews: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  grow: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  afterLink: { marginLeft: -6 },
  amber: { color: palette.gold[600], fontStyle: 'italic' },
  tip: { padding: 12, borderRadius: 12, backgroundColor: palette.amberAlpha[10] },
  none: { color: palette.red[275] },
  end: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
