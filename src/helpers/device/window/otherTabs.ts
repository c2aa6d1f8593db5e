/** A phone has one window of the application: nobody else listens. */
export const otherTabs = <Message>(_name: string, _onMessage: (message: Message) => void) => ({
  tell(_message: Message) {},
});
