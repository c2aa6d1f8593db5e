/** Whether the device draws flags. Every phone does. */
export const hasFlags = () => true;
