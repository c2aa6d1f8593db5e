/**
 * Passes messages between tabs over a named BroadcastChannel; without browser support, `tell` does
 * nothing and no message arrives.
 */
export function openChannelBetweenTabs<Message>(name: string, onMessage: (message: Message) => void) {
  const channel = typeof BroadcastChannel === 'undefined' ? null : new BroadcastChannel(name);
  channel?.addEventListener('message', ({ data }: MessageEvent<Message>) => onMessage(data));
  return {
    tell(message: Message) {
      channel?.postMessage(message);
    },
  };
}
