/*
 * Lists the user's deleted chats and lets the user restore them. It loads the chats page by page
 * and tells `RecycleBin` how to restore, name and picture each one; the rows themselves and their
 * busy state are handled there.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Picture } from '@/components/kit/Picture';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { palette } from '@/constants/palette';
import { api, globalApi } from '@/helpers/net/api';
import { getLocalisedField } from '@/helpers/text/localised';
import { useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';
import { RecycleBin } from './RecycleBin';

export function TrashScreen() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // The user is the key, so one account's list isn't kept for the next. Without a user the key
  // would read "undefined", but then loading is disabled anyway.
  const list = usePagedList<ChatInfo>({
    key: String(userId),
    enabled: Boolean(userId),
    async load(page = 1, signal) {
      const params = { page, pageSize: PAGE_SIZE_MD };
      const { data } = await globalApi.get<{ data?: ChatInfo[]; hasNext?: boolean }>('/chats/trash', {
        params,
        signal,
      });
      // `next` stays undefined on the last page, which ends the list. A missing `data` counts as
      // an empty page.
      return { items: data.data ?? [], next: data.hasNext ? page + 1 : undefined };
    },
  });
  // The name falls back to a general translated word when the storyline has no title. The picture
  // is the storyline's cover or, failing that, the cover of its first character.
  return (
    <RecycleBin
      list={list}
      restore={({ _id }) => api.post(`/chats/${_id}/trash/restore`)}
      nameOf={({ storylineSnapshot }) => getLocalisedField(storylineSnapshot, 'title') || t('activityCard.activity')}
      note={({ history }) => history?.name}
      picture={({ storylineSnapshot }) => (
        <View style={styles.cover}>
          <Picture
            source={storylineSnapshot?.cover?.url ?? storylineSnapshot?.characterSnapshots?.[0]?.cover?.url}
            contentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  cover: { width: 44, height: 58, overflow: 'hidden', borderRadius: 8, backgroundColor: palette.whiteAlpha[8] },
});
