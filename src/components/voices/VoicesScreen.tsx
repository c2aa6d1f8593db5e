import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { SearchField } from '@/components/kit/form/SearchField';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { PagedList } from '@/components/kit/lists/PagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { useHandBack } from '@/components/kit/useHandBack';
import { useReturn } from '@/components/kit/useReturn';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';
import { api } from '@/helpers/net/api';
import { whatFailed } from '@/helpers/net/whatFailed';
import { updateUserCounts } from '@/redux/authSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { askConfirmation, askSelection, say } from '@/services/ask';
import type { UserProfile } from '@/types/user';
import type { TtsVoice } from '@/types/voice';
import { useOwnVoiceCount, useVoices, type VoiceWish } from './useVoices';
import { VoiceCard } from './VoiceCard';
import { VoiceFilters } from './VoiceFilters';

const WIDEST = 1120;
const languageOf = (code: string) => code.split('-')[0]!;

/** Everybody's voices and one's own: to listen to, and for whoever asked to have one picked. */
export function VoicesScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isDesktopLayout } = useLayoutContext();
  const params = useRouteParams<{ languageCode?: string; tab?: string }>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const handBack = useHandBack<TtsVoice>();
  const { text, setText, term } = useSearchText();
  const [tab, setTab] = useState<'public' | 'my'>(params.tab === 'my' ? 'my' : 'public');
  const [wish, setWish] = useState<VoiceWish>({ language: languageOf(params.languageCode || i18n.language || 'en') });
  const own = useOwnVoiceCount(userId, wish.language);
  const shown = own.count ? tab : 'public';
  const list = useVoices({ ...wish, term, ownerId: shown === 'my' ? userId : undefined });
  useReturn(list.refresh);

  async function openMenu({ _id, name }: TtsVoice) {
    const options = [{ key: 'delete', title: t('voice.menu.delete'), destructive: true }];
    if ((await askSelection({ title: name, options })) !== 'delete') return;
    if (!(await askConfirmation({ message: t('voice.confirmDelete', { name }), confirmText: t('common.delete') })))
      return;
    try {
      const { data } = await api.delete<{ userCounts?: Partial<UserProfile> } | undefined>(`tts/voices/id/${_id}`);
      list.setItems(items => items.filter(voice => voice._id !== _id));
      own.reload();
      if (data?.userCounts) dispatch(updateUserCounts(data.userCounts));
    } catch (error) {
      say(whatFailed(error), 'error');
    }
  }

  const columns = isDesktopLayout ? 2 : 1;
  const tabs = [
    { key: 'public' as const, title: t('voice.tabs.community') },
    { key: 'my' as const, title: `${t('voice.tabs.myVoice')} (${own.count})` },
  ];
  const isEmptyTerm = term === '';
  return (
    <BodyContainer avoidKeyboard={false}>
      <PagedList
        key={columns}
        numColumns={columns}
        list={list}
        columnWrapperStyle={columns > 1 ? styles.line : undefined}
        renderItem={({ item }) => (
          <View style={[styles.cell, columns > 1 && styles.half]}>
            <VoiceCard
              item={item}
              hidePrice
              onPress={handBack ? () => handBack(item) : undefined}
              onMenuPress={shown === 'my' && isEmptyTerm ? () => openMenu(item) : undefined}
            />
          </View>
        )}
        ListHeaderComponent={
          <View style={styles.head}>
            {handBack && <Text style={styles.hint}>{t('voice.pickHint')}</Text>}
            <SearchField label={t('voice.search.placeholder')} value={text} onChangeText={setText} />
            {own.count > 0 && <TabTitles tabs={tabs} value={shown} onChange={setTab} />}
            <VoiceFilters wish={wish} onChange={setWish} total={list.total} />
          </View>
        }
        waiting={
          <View style={styles.waiting}>
            {Array.from({ length: 6 }, (_, i) => (
              <Skeleton
                key={i}
                width={columns > 1 ? '45%' : '100%'}
                height={100}
                borderRadius={16}
                style={styles.grow}
              />
            ))}
          </View>
        }
        empty={isEmptyTerm ? t('voice.empty.noVoicesAvailable') : t('voice.search.noResults', { query: term })}
        contentContainerStyle={[styles.list, { maxWidth: isDesktopLayout ? WIDEST : MAX_WIDTH }]}
      />
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', alignSelf: 'center', padding: 12, paddingBottom: 48 },
  head: { gap: 12, paddingBottom: 14 },
  hint: { color: palette.whiteAlpha[80], fontSize: 14, lineHeight: 20 },
  line: { gap: 12 },
  cell: { flex: 1, marginBottom: 12 },
  // An odd one keeps its place beside an empty one.
  half: { maxWidth: '50%' },
  waiting: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  grow: { flexGrow: 1 },
});
