/** What the calls of those who try the application answer. */
export interface DeveloperAnswers {
  'POST notifications': { success: boolean };
}
