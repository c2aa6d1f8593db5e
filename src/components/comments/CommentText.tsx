/*
 * Renders comment text with its mentions as links to profiles. The text is split into pieces, and
 * a piece becomes a link only if its name belongs to someone in the comment's mentions list.
 */
import { StyleSheet, Text } from 'react-native';
import { pageLinkProps } from '@/components/kit/pageLinkProps';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { findMentionsInComment } from '@/services/comments/mentions';
import type { UserComment } from '@/types/comment';

interface Props {
  text: string;
  mentions?: UserComment['mentions'];
}

/** Even the longest comment has fewer lines than this on the narrowest phone. */
const MAX_LINES = 80;

export function CommentText({ text, mentions = [] }: Props) {
  const people = new Map(mentions.map(({ username, _userId }) => [username.toLowerCase(), _userId]));
  return (
    <Text numberOfLines={MAX_LINES} style={styles.text}>
      {findMentionsInComment(text).map((piece, i) => {
        // Empty for plain text and for names missing from the list; both are shown as they were
        // typed.
        const id = piece.name && people.get(piece.name.toLowerCase());
        if (!id) return piece.text;
        return (
          <Text key={i} accessibilityRole="link" {...pageLinkProps(`/creator/${id}`)} style={styles.name}>
            {piece.text}
          </Text>
        );
      })}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...TEXT_SIZES[15], color: palette.whiteAlpha[90], fontFamily: 'Roboto-Regular' },
  name: { color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
