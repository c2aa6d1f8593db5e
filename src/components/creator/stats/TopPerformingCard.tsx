/*
 * Ranks a creator's best content by type, sort criterion and period, each chosen from a dropdown.
 * The choices are combined into request parameters, and these also form the record's key, so a new
 * choice leads to a new request. The answer goes to `Places`, which draws one ranked list per kind
 * of content; an error or a pending load takes its place below the dropdowns, which stay usable
 * throughout.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { ListLoadError } from '@/components/kit/lists/ListFooter';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import {
  TOP_PERFORMING_PERIOD_OPTIONS,
  TOP_PERFORMING_SORT_BY_OPTIONS,
  TOP_PERFORMING_TYPE_OPTIONS,
  TOP_PERFORMING_VOICE_SORT_BY_OPTIONS,
} from '@/constants/statistics';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { TopContent } from '@/types/statistics';
import { GradientPanel } from '../GradientPanel';
import { ContentStatsRow } from './ContentStatsRow';

/**
 * The union of the `value` types in an options list, so each state below accepts just what its
 * dropdown offers.
 */
type Of<Options extends readonly { value: unknown }[]> = Options[number]['value'];

/**
 * Sent as the request's limit. `Waiting` writes out its five rows by hand, so change both
 * together.
 */
const PLACES = 5;
/**
 * Order of the lists on screen. `key` names the field in the answer, `kind` is passed to the rows
 * and `title` is a translation key. `as const` keeps these as literal types, which lets `key`
 * index `TopContent`.
 */
const SECTIONS = [
  { key: 'storylines', kind: 'storyline', title: 'topPerforming.storylines' },
  { key: 'characters', kind: 'character', title: 'topPerforming.characters' },
  { key: 'voices', kind: 'voice', title: 'topPerforming.voices' },
] as const;

export function TopPerformingCard() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [type, setType] = useState<Of<typeof TOP_PERFORMING_TYPE_OPTIONS>>('all');
  // Null is itself one of the options and means that no period is sent.
  const [period, setPeriod] = useState<Of<typeof TOP_PERFORMING_PERIOD_OPTIONS>>(null);
  // Voices have their own sort options, so the two choices are stored apart. Switching to voices
  // and back brings the earlier choice back, and neither list is handed a value it doesn't
  // contain.
  const [sort, setSort] = useState<Of<typeof TOP_PERFORMING_SORT_BY_OPTIONS>>('chatCount');
  const [voiceSort, setVoiceSort] = useState<Of<typeof TOP_PERFORMING_VOICE_SORT_BY_OPTIONS>>('voiceUsage');
  const isVoice = type === 'voice';
  // `sortBy` follows whichever sort dropdown is visible. With type "all" the voices need a
  // criterion of their own: "users" carries over and anything else becomes "voiceUsage", so
  // "chatCount" is sent as sortBy "chatCount" with voiceSortBy "voiceUsage". For a single type
  // `voiceSortBy` is undefined.
  const params = {
    limit: PLACES,
    period: period ?? undefined,
    type,
    sortBy: isVoice ? voiceSort : sort,
    voiceSortBy: type !== 'all' ? undefined : sort === 'users' ? 'users' : 'voiceUsage',
  };
  // The key has to contain everything the answer depends on, here the user and all parameters. A
  // parameter kept out of `params` would not cause a new load when it changes.
  const { value, error, reload } = useServerRecord({
    key: `${userId} ${JSON.stringify(params)}`,
    enabled: userId !== undefined,
    // An empty answer becomes an empty object, which is truthy. It therefore reaches `Places` and
    // its empty message, where undefined would keep the placeholders on screen.
    load: async signal => (await api.get('creator-stats/top-content', { params, signal })).data ?? {},
  });
  useOnReturnToScreen(reload);

  return (
    <GradientPanel>
      <View style={styles.choices}>
        <DropdownButton
          label={t('contentStats.sortModal.contentType')}
          options={TOP_PERFORMING_TYPE_OPTIONS}
          value={type}
          onSelect={setType}
        />
        {isVoice ? (
          <DropdownButton
            label={t('contentStats.sortModal.sortBy')}
            options={TOP_PERFORMING_VOICE_SORT_BY_OPTIONS}
            value={voiceSort}
            onSelect={setVoiceSort}
          />
        ) : (
          <DropdownButton
            label={t('contentStats.sortModal.sortBy')}
            options={TOP_PERFORMING_SORT_BY_OPTIONS}
            value={sort}
            onSelect={setSort}
          />
        )}
        <DropdownButton
          label={t('earnings.period.label')}
          options={TOP_PERFORMING_PERIOD_OPTIONS}
          value={period}
          onSelect={setPeriod}
        />
      </View>
      {error ? (
        <ListLoadError error={error} retry={reload} />
      ) : value ? (
        <Places content={value} isVoice={isVoice} isAlone={type !== 'all'} />
      ) : (
        <Waiting />
      )}
    </GradientPanel>
  );
}

interface PlacesProps {
  content: TopContent;
  isVoice: boolean;
  /** Only one kind is shown, so it needs no heading. */
  isAlone: boolean;
}

/**
 * Draws the non-empty lists of the answer, or one message if there are none. A heading is dropped
 * only when a single type was requested and a single list came back; with "all", even a lone list
 * keeps its heading to say what it holds.
 */
function Places({ content, isVoice, isAlone }: PlacesProps) {
  const { t } = useTranslation();
  // Drops lists that are missing as well as empty ones. The non-null assertion on `content[key]`
  // below relies on this filter.
  const sections = SECTIONS.filter(({ key }) => content[key]?.length);
  if (!sections.length) {
    return <EmptyListMessage icon={['ion', 'trophy-outline']} text={t('topPerforming.noContent')} />;
  }
  // Ranks start again at 1 in each list, taken from the order in which the server returned the
  // items.
  return sections.map(({ key, kind, title }) => (
    <View key={key}>
      {(!isAlone || sections.length > 1) && (
        <StyledText size="label" accessibilityRole="header">
          {t(title)}
        </StyledText>
      )}
      {content[key]!.map((item, i) => (
        <ContentStatsRow key={item._id} item={item} kind={kind} rank={i + 1} withVoice={isVoice} />
      ))}
    </View>
  ));
}

/**
 * Placeholder rows for a load in progress. The status role and label tell assistive technology
 * what the unlabelled shapes stand for.
 */
function Waiting() {
  const { t } = useTranslation();
  return (
    <View role="status" aria-label={t('loadingModal.loading')}>
      {[1, 2, 3, 4, 5].map(row => (
        <View key={row} style={styles.waiting}>
          <Skeleton variant="circle" width={32} />
          <Skeleton width={56} height={56} borderRadius={12} />
          <View style={styles.bars}>
            <Skeleton width="70%" height={14} />
            <Skeleton width="45%" height={12} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  waiting: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12 },
  bars: { flex: 1, gap: 8 },
});
