/**
 * Gives the response type of the call that posts notifications.
 */
export interface DeveloperAnswers {
  'POST notifications': { success: boolean };
}
