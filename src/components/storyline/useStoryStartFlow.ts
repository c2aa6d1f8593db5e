/*
 * Keeps one start flow for the life of the component and subscribes React to its state, so that a
 * change in the flow renders the caller again.
 */
import { router } from 'expo-router';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { api } from '@/helpers/net/api';
import { signInAsGuest } from '@/services/auth/guest';
import { createStoryStartFlow } from '@/services/storyline/startFlow';

interface Subject {
  storylineId?: string;
  isDraft: boolean;
}

export function useStoryStartFlow(subject: Subject) {
  const newest = useRef(subject);
  // Runs after each render, so the long-lived flow reads the latest subject through the ref.
  useEffect(() => {
    newest.current = subject;
  });
  const [flow] = useState(() =>
    createStoryStartFlow({ api, signInAsGuest, subject: () => newest.current, replace: href => router.replace(href) }),
  );
  useEffect(flow.enter, [flow]);
  return { flow, start: useSyncExternalStore(flow.subscribe, flow.get, flow.get) };
}
