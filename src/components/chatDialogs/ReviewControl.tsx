/*
 * Decides when to ask the user for a rating and keeps that dialog open until it is closed. The
 * question waits for a long enough chat and a quiet moment.
 */
import { useEffect, useState } from 'react';
import { useChatState } from '@/components/chat/ChatContext';
import { useAppSelector } from '@/redux/store';
import { ReviewModal } from './ReviewModal';
import { shouldShowReviewModal } from './shouldShowReviewModal';

/**
 * The count must exceed this, so 40 messages are not enough and 41 are.
 */
const MESSAGES_BEFORE_RATING = 40;

export function ReviewControl() {
  const [isOpen, setOpen] = useState(false);
  const count = useChatState(({ messages }) => messages?.length ?? 0);
  const { askedForReview, reviewLaterTimestamp } = useAppSelector(({ setting }) => setting);
  // A reply being streamed or another open dialog counts as busy.
  const isBusy = useAppSelector(({ app, chat }) => chat.streaming || chat.localStreaming || Boolean(app.modal));
  const isPrompted = useChatState(({ prompt }) => prompt !== null);
  const chatId = useAppSelector(({ chat }) => chat.chatInfo?._id);
  const storylineId = useAppSelector(({ chat }) => chat.chatInfo?.storylineSnapshot?._id);

  // The effect only ever opens. A reply that starts later doesn't take the dialog away from the
  // user.
  useEffect(() => {
    const isQuiet = !isBusy && !isPrompted;
    if (count > MESSAGES_BEFORE_RATING && isQuiet && shouldShowReviewModal(askedForReview, reviewLaterTimestamp))
      setOpen(true);
  }, [count, isBusy, isPrompted, askedForReview, reviewLaterTimestamp]);
  return <ReviewModal visible={isOpen} onClose={() => setOpen(false)} chatId={chatId} storylineId={storylineId} />;
}
