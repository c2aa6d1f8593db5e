/*
 * Draws the row of buttons under a comment: two votes, then the actions that the parent offers.
 * Votes go straight to the comments service of the context, while other actions are handed to the
 * parent through onAction. The busy flags in the shared comments state, keyed by action and
 * comment id, decide which buttons are disabled.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { VoteButton } from '@/components/kit/VoteButton';
import { palette } from '@/constants/palette';
import type { CommentAction } from '@/services/comments/commentActions';
import type { UserComment } from '@/types/comment';
import { useCommentsContext, useCommentsState } from './CommentsContext';

interface Props {
  comment: UserComment;
  userId?: string;
  /**
   * The buttons appear in this order; the parent decides what the user may do.
   */
  offered: readonly CommentAction[];
  onAction: (action: CommentAction) => void;
  isReplying: boolean;
}

type Icon = ComponentProps<typeof MaterialCommunityIcons>['name'];

/**
 * The texts are translation keys. A colour is needed only for actions that can be switched on; the
 * others keep the grey icon.
 */
const LOOKS: Record<CommentAction, { icon: Icon; text: string; color?: string }> = {
  reply: { icon: 'reply-outline', text: 'common.reply', color: palette.blue[100] },
  edit: { icon: 'pencil-outline', text: 'common.edit' },
  delete: { icon: 'trash-can-outline', text: 'common.delete' },
  spoiler: { icon: 'eye-off-outline', text: 'comments.spoilerBadge', color: palette.orange[375] },
  pin: { icon: 'pin-outline', text: 'commentItem.pin', color: palette.blue[100] },
  report: { icon: 'flag-outline', text: 'dropdownMenu.report' },
};

/**
 * Pairs each vote type with the comment field that holds its count.
 */
const VOTES = [
  ['up-vote', 'upVoteCount'],
  ['down-vote', 'downVoteCount'],
] as const;

export function CommentActions({ comment, userId, offered, onAction, isReplying }: Props) {
  const { t } = useTranslation();
  const { comments } = useCommentsContext();
  const { _id, userVote = [], spoiler = false, pinned = false } = comment;
  // One flag covers both vote buttons, so neither can be pressed while a vote on this comment is
  // in progress.
  const isVoting = useCommentsState(({ busy }) => busy[`vote ${_id}`] ?? false);
  // Finds the first of these actions in progress; its button is disabled and shows a spinner in
  // place of the icon.
  const isBusy = useCommentsState(({ busy }) =>
    (['pin', 'delete', 'spoiler'] as const).find(what => busy[`${what} ${_id}`]),
  );
  // Without a user id no vote is looked up, so both buttons appear as not given.
  const given = userId && userVote.find(({ _userId }) => _userId === userId)?.type;
  // Only actions listed here report a selected state to screen readers, including when it is
  // false. Edit, delete and report have no such state.
  const isOn: Partial<Record<CommentAction, boolean>> = { reply: isReplying, spoiler, pin: pinned };
  return (
    <View style={styles.row}>
      {VOTES.map(([vote, count]) => (
        <VoteButton
          key={vote}
          vote={vote}
          count={comment[count]}
          isGiven={given === vote}
          color={palette.pink[600]}
          disabled={isVoting}
          onPress={() => void comments.vote(_id, vote)}
        />
      ))}
      {offered.map(action => {
        const { icon, text, color } = LOOKS[action];
        return (
          <PressableElement
            key={action}
            label={t(text)}
            accessibilityState={action in isOn ? { selected: isOn[action] } : undefined}
            disabled={action === isBusy}
            onPress={() => onAction(action)}
            style={styles.action}
          >
            {action === isBusy ? (
              <Spinner />
            ) : (
              <MaterialCommunityIcons name={icon} size={19} color={isOn[action] ? color : palette.blueGray[250]} />
            )}
          </PressableElement>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -10 },
  action: { width: 38, height: 44, alignItems: 'center', justifyContent: 'center' },
});
