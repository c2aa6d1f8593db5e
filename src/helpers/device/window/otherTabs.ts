/** On phones, the application has only one window. */
export const openChannelBetweenTabs = <Message>(_name: string, _onMessage: (message: Message) => void) => ({
  tell(_message: Message) {},
});
