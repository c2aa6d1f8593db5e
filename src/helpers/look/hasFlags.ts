/** Whether the device can display flag emoji. All phones can. */
export const hasFlagEmoji = () => true;
