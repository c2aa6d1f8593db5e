/*
 * Shows who made a record: avatar, name, bio and follower count in a link to the creator's page,
 * with a follow button beside it. The follow state and count come from the parent, and a press
 * only calls `onFollow`, so the row changes once the parent passes new props. The record may be
 * incomplete, and each part has a fallback for that. The creator's cover, if there is one, lies
 * faintly behind it all.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CardLink } from '@/components/feed/CardLink';
import { Avatar } from '@/components/kit/Avatar';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { useAppSelector } from '@/redux/store';
import type { DetailRecord } from '@/types/detailPage';
import { isOwner } from './actions/detailMenuOptions';

interface Props {
  /**
   * All fields are optional, so the row can be drawn before the record is complete.
   */
  record: Pick<Partial<DetailRecord>, '_userId' | 'creatorUsername' | 'user'>;
  isFollowing: boolean;
  followerCount: number;
  onFollow: () => void;
}

export function CreatorRow({ record, isFollowing, followerCount, onFollow }: Props) {
  const { t } = useTranslation();
  const viewer = useAppSelector(({ auth }) => auth.user);
  const { _userId, creatorUsername, user: creator } = record;
  // Nobody can follow an unknown creator or themselves. The button stays visible but is disabled
  // and half transparent, which keeps the row's layout the same.
  const isOff = !_userId || isOwner(viewer, record);
  // Kept apart from `isOff`: owners can't follow themselves but can still open their own page.
  // Without an id the link gets no href and is disabled, as its path would otherwise end in
  // "undefined".
  const hasPage = Boolean(_userId);
  // The name stored on the record wins over the one in the user object. With neither, just "@" is
  // left.
  const name = `@${creatorUsername ?? creator?.username ?? ''}`;
  // Cover and shade come first so that they are painted beneath the link and button. The link's
  // label joins role, name and verified state, since the check icon has no text of its own. The
  // bio falls back to the word for creator.
  return (
    <View style={styles.card}>
      {creator?.backgroundCover && (
        <>
          <Picture
            source={creator.backgroundCover}
            contentFit="cover"
            style={[StyleSheet.absoluteFill, styles.ground]}
          />
          <View style={styles.shade} />
        </>
      )}
      <CardLink
        href={hasPage ? `/creator/${_userId}` : undefined}
        accessibilityLabel={`${t('storylines.creator')}: ${name}${creator?.verifiedCreator ? `, ${t('profile.verified')}` : ''}`}
        disabled={!hasPage}
        onPress={() => router.push(`/creator/${_userId}`)}
        style={styles.link}
      >
        <View style={styles.creator}>
          <Avatar cover={creator?.cover} size={44} />
          <View style={styles.words}>
            <View style={styles.line}>
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              {creator?.verifiedCreator && (
                <MaterialCommunityIcons name="check-decagram" size={15} color={palette.blue[350]} />
              )}
              <Text numberOfLines={1} style={styles.followers}>
                {t('creator.followerCount', { count: followerCount })}
              </Text>
            </View>
            <Text numberOfLines={2} style={styles.bio}>
              {creator?.bio || t('storylines.creator')}
            </Text>
          </View>
        </View>
      </CardLink>
      <PressableElement
        label={t(isFollowing ? 'profile.following' : 'profile.follow')}
        accessibilityState={{ selected: isFollowing }}
        disabled={isOff}
        onPress={onFollow}
        style={[styles.follow, isFollowing && styles.following, isOff && styles.off]}
      >
        <Text style={styles.followText}>{t(isFollowing ? 'profile.following' : 'profile.follow')}</Text>
      </PressableElement>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the cover to the rounded corners. The shade runs from solid navy on
 * the left, over 80% opacity (hex CC) at 65% of the width, to fully transparent on the right, so
 * the text keeps a dark ground. Appending CC and 00 works only while `palette.navy[975]` is a
 * six-digit hex colour.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    overflow: 'hidden',
    marginHorizontal: 12,
    marginBottom: 16,
    padding: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.navy[975],
  },
  ground: { opacity: 0.3 },
  shade: {
    ...StyleSheet.absoluteFill,
    ...gradientStyle('to right', `${palette.navy[975]} 0%`, `${palette.navy[975]}CC 65%`, `${palette.navy[975]}00`),
  },
  link: { flex: 1, borderRadius: 8 },
  creator: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  name: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontFamily: 'Poppins-Medium' },
  followers: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  bio: { ...TEXT_SIZES[12], color: palette.whiteAlpha[80], fontFamily: 'Roboto-Regular' },
  follow: {
    minWidth: 88,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 99,
    backgroundColor: palette.indigo[525],
  },
  following: { backgroundColor: palette.whiteAlpha[20] },
  off: { opacity: 0.5 },
  followText: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
});
