/** Responses of the calls for developers and testers. */
export interface DeveloperAnswers {
  'POST notifications': { success: boolean };
}
