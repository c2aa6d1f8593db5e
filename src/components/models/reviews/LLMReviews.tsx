/*
 * Shows the reviews of one model group as a paged list under a rating summary, with sorting, a
 * star filter and a dialog for the reader's own review. Sort and star are part of the list's key
 * and request parameters, and each page also brings the statistics that the summary displays. The
 * reader's own review is loaded separately, so it is known even when it isn't among the loaded
 * pages. Votes change the list's items in place, whereas a saved or deleted review reloads both
 * sources.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type Href, Stack, usePathname } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { PagedList } from '@/components/kit/lists/PagedList';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { HeaderBackButton } from '@/components/shell/HeaderBackButton';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import type { LlmReview, LlmReviewStats } from '@/types/llm';
import { LLMReviewModal } from './LLMReviewModal';
import { ReviewCard } from './ReviewCard';
import { ReviewSummary } from './ReviewSummary';
import { useReviewVotes } from './useReviewVotes';

/**
 * These values go to the server unchanged as the sort parameter.
 */
type Sort = 'top' | 'recent';

export function LLMReviews() {
  const { t } = useTranslation();
  const { isDesktopLayout } = useLayoutContext();
  // As for the back target below, /chat/llm-reviews/abc is cut to /chat, while /reviews/abc leaves
  // an empty string and becomes /.
  const { modelGroup, name, iconUrl } = useRouteParams<{ modelGroup: string; name?: string; iconUrl?: string }>();
  // If the reviews were opened from a model picker, the back button returns to the picker.
  const picker = usePathname().replace(/\/(?:llm-)?reviews\/[^/]*$/, '') || '/';
  const title = name || modelGroup || t('title.llmReviews');
  const group = encodeURIComponent(modelGroup);
  const [sort, setSort] = useState<Sort>('top');
  const [star, setStar] = useState<number | null>(null);
  // Kept beside the list because the statistics arrive with a page but describe no single item.
  // Null means none have been received.
  const [stats, setStats] = useState<LlmReviewStats | null>(null);
  const [isWriting, setWriting] = useState(false);
  const user = useAppSelector(({ auth }) => auth.user);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);

  // The key names everything the answer depends on, the user included, because items carry that
  // reader's own vote. Loading waits until there is a user or sign-in has settled, so it doesn't
  // start for nobody and then again for the user.
  const list = usePagedList<LlmReview>({
    key: JSON.stringify([modelGroup, user?._id, sort, star]),
    enabled: isSettled || user !== null,
    // An undefined page means the first one. With 3 total pages, page 2 gives next 3 and page 3
    // gives undefined, which ends the list; missing pagination counts as a single page. A null
    // star adds no rating parameter.
    async load(page = 1, signal) {
      const params = { page, limit: PAGE_SIZE_MD, sort, ...(star && { rating: star }) };
      const { data } = await api.get(`llm-reviews/${group}`, { params, signal });
      // A request that was aborted, for example after a change of filter, must not overwrite the
      // statistics of the one that replaced it.
      if (!signal.aborted) setStats(data?.stats ?? null);
      const { totalPages = 1 } = data?.pagination ?? {};
      return { items: data?.reviews ?? [], next: page < totalPages ? page + 1 : undefined };
    },
  });
  const own = useServerRecord({
    key: JSON.stringify([modelGroup, user?._id]),
    enabled: user !== null && !user.isAnonymous,
    // Null says that the reader has no review, as distinct from undefined for a value not loaded
    // yet.
    load: async signal => (await api.get(`llm-reviews/${group}/me`, { signal })).data ?? null,
  });
  const { running, vote } = useReviewVotes(list.setItems);
  // Replaces the list's own refresh below, so refreshing the list also updates the reader's review
  // in the header. Only the list's result is returned; the other reload runs alongside.
  const refresh = () => {
    void own.reload();
    return list.refresh();
  };

  const head = (
    <View style={styles.head}>
      <ReviewSummary
        iconUrl={iconUrl}
        stats={stats}
        own={(user && own.value) ?? null}
        onWrite={() => requireFullAccount() && setWriting(true)}
        star={star}
        onStar={setStar}
      />
      <View style={styles.sort}>
        <SingleChoiceButtons
          label={t('chatSettings.llms.sort')}
          value={sort}
          onChange={setSort}
          options={[
            { key: 'top', title: t('chatSettings.llms.sortTop') },
            { key: 'recent', title: t('chatSettings.llms.sortRecent') },
          ]}
        />
        {star && (
          <PressableElement label={t('chatSettings.llms.allStars')} onPress={() => setStar(null)} style={styles.star}>
            <MaterialCommunityIcons name="star" size={16} color={palette.gold[550]} />
            <StyledText size="label">{star} ×</StyledText>
          </PressableElement>
        )}
      </View>
    </View>
  );
  const nothing = star ? t('chatSettings.llms.noStarReviews', { star }) : t('chatSettings.llms.noReviewsYet');
  // The rows read running, which isn't part of the items, so it is passed as extraData too;
  // otherwise the vote buttons could keep an outdated disabled state.
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen options={{ title, headerLeft: () => <HeaderBackButton fallback={picker as Href} /> }} />
      <PagedList
        list={{ ...list, refresh }}
        extraData={running}
        renderItem={({ item }) => <ReviewCard item={item} onVote={vote} isVoting={running.includes(item._id)} />}
        ItemSeparatorComponent={Gap}
        // Without statistics the header would show zero reviews, so it is hidden after an error.
        ListHeaderComponent={stats || !list.error ? head : null}
        waiting={<Spinner alone size="large" style={styles.loading} />}
        empty={<EmptyListMessage icon={['community', 'star-outline']} text={nothing} />}
        contentContainerStyle={[styles.list, { maxWidth: isDesktopLayout ? 720 : MAX_WIDTH }]}
      />
      <LLMReviewModal
        visible={isWriting}
        onClose={() => setWriting(false)}
        modelGroup={modelGroup}
        modelName={title}
        onSubmitSuccess={() => void refresh()}
      />
    </BodyContainer>
  );
}

/**
 * Defined outside the component so that its identity stays the same between renders and separators
 * aren't remounted.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { width: '100%', alignSelf: 'center', padding: 16, paddingBottom: 40 },
  head: { gap: 14, marginBottom: 14 },
  sort: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  star: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.gold[550],
    backgroundColor: palette.goldAmberAlpha[20],
  },
  gap: { height: 12 },
  loading: { marginTop: 40 },
});
