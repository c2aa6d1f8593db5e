/*
 * Offers the signed-in user a way back into a story that has not ended. It loads the first page of
 * chats, picks one, and records in the store whether there was one. `useContinueStoryHeight` reads
 * that flag to reserve room for this card before it has loaded. The request is repeated when the
 * user returns to the screen.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { Picture } from '@/components/kit/Picture';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { coverCardUrl } from '@/helpers/media/mediaUrls';
import { globalApi } from '@/helpers/net/api';
import { getLocalisedField } from '@/helpers/text/localised';
import { setHasStoryUnderWay } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import type { ChatInfo } from '@/types/chat';

export function ContinueStoryCard() {
  const { t } = useTranslation();
  const router = useRouter();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // The record is keyed by user, so one account's chat is not filed under another's. Without a
  // user the load is disabled.
  const { value, reload } = useServerRecord({
    key: userId ?? '',
    enabled: Boolean(userId),
    load: async signal => {
      const { data } = await globalApi.get<{ data: ChatInfo[] }>('/chats', {
        params: { page: 1, pageSize: 10 },
        signal,
      });
      // Takes the first match in the server's order: a chat without messages is passed over, and
      // so is one with an ending. Only the ten chats of this page are considered, so an older open
      // story beyond them is not offered.
      const last = data.data.find(({ latestMessage, ending }) => latestMessage && !ending);
      // Runs only after a successful response: a failed or cancelled request leaves the flag, and
      // with it the reserved height, as it was.
      dispatch(setHasStoryUnderWay(Boolean(last)));
      return last ?? null;
    },
  });
  // The user may have written in a chat or reached its ending meanwhile, which changes both the
  // choice and the flag.
  useOnReturnToScreen(reload);
  // The user is checked as well as the value, so nothing is shown after signing out, whatever the
  // record still holds.
  if (!userId || !value) return null;
  const { _id, storylineSnapshot: story } = value;
  const title = getLocalisedField(story, 'title') ?? '';
  // `as const` keeps the template literal type, which a typed route needs; otherwise it would
  // widen to `string`.
  const path = `/chats/${_id}` as const;
  return (
    <CardLink
      href={path}
      accessibilityLabel={`${t('storylines.startModal.continue')}: ${title}`}
      onPress={() => router.push(path)}
      style={styles.card}
    >
      <View style={styles.row}>
        <Picture
          source={coverCardUrl(story?.cover)}
          contentFit="cover"
          contentPosition="top"
          cachePolicy="memory-disk"
          style={styles.cover}
        />
        <View style={styles.words}>
          <Text style={styles.label}>{t('storylines.startModal.continue')}</Text>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        <Ionicons name="play" size={18} color={palette.white} />
      </View>
    </CardLink>
  );
}

/**
 * The cover's radius is the row's radius less its 4 px padding, so both curves run parallel.
 * `minWidth: 0` lets the words shrink, so that a long title is cut short instead of pushing the
 * play icon out.
 */
const styles = StyleSheet.create({
  card: { width: '92%', maxWidth: 480, alignSelf: 'center', borderRadius: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 4,
    paddingRight: 14,
    borderRadius: 16,
    backgroundColor: palette.whiteAlpha[8],
  },
  cover: { width: 36, height: 36, borderRadius: 16 - 4, backgroundColor: palette.navy[425] },
  words: { flex: 1, minWidth: 0 },
  label: { ...TEXT_SIZES[12], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  title: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Poppins-Bold' },
});
