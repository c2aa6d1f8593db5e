/*
 * Shows one person of a follower list as a row or, with `isCard`, as an upright card. Picture and
 * names form a link to the creator page, and the follow button stands outside it, so pressing the
 * button doesn't open the page. The button's state and action both come from `useFollowUser`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { useFollowUser } from '@/components/kit/useReactions';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { PublicUser } from '@/types/common';
import { ProfileAvatar } from '../ProfileAvatar';

/**
 * The id is a required string here because the link is built from it.
 */
export type FollowerUser = Pick<PublicUser, 'username' | 'cover' | 'followed'> & { _id: string };

interface Props {
  person: FollowerUser;
  /**
   * The signed-in user's own entry keeps its place in the list, but its button is disabled and
   * reads "you".
   */
  isSelf: boolean;
  isCard: boolean;
}

export function FollowerRow({ person, isSelf, isCard }: Props) {
  const { t } = useTranslation();
  // The label follows this `isFollowing` and not `person.followed`, which is only handed to the
  // hook.
  const { isFollowing, follow } = useFollowUser(person);
  const { _id, username, cover } = person;
  return (
    <View style={[styles.row, isCard && styles.card]}>
      <PressableElement href={`/creator/${_id}`} style={[styles.person, isCard && styles.above]}>
        <ProfileAvatar size={isCard ? 64 : 50} url={cover?.url} username={username} />
        <View style={isCard ? styles.centred : styles.words}>
          <Text numberOfLines={1} style={styles.name}>
            {username}
          </Text>
          <StyledText numberOfLines={1} size="note">
            @{username}
          </StyledText>
        </View>
      </PressableElement>
      <PillButton
        label={t(isSelf ? 'common.you' : isFollowing ? 'profile.unfollow' : 'profile.follow')}
        quiet={isSelf || isFollowing}
        disabled={isSelf}
        height={44}
        onPress={() => void follow()}
        style={styles.button}
      />
    </View>
  );
}

/**
 * `card` and `above` override `row` and `person`, so they must come later in the style arrays. In
 * a row, `person` grows from a zero basis to fill the width beside the button. In a card the main
 * axis is vertical, so `above` takes that growth back and stretches across the width instead.
 */
const styles = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 8 },
  card: {
    flexDirection: 'column',
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[5],
  },
  person: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    borderRadius: 12,
  },
  above: { flexGrow: 0, flexBasis: 'auto', alignSelf: 'stretch', flexDirection: 'column', gap: 8 },
  words: { flex: 1 },
  centred: { maxWidth: '100%', alignItems: 'center' },
  name: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  button: { minWidth: 112 },
});
