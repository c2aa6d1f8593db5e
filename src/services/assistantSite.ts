/*
 * Opens the assistant's site at the address the API returns, or at the plain address with the
 * username when there is none.
 */
import { ASSISTANT_URL } from '@/constants/links';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from './dialogs';
import { openLink } from './openLink';

export async function openAssistantWebsite(username = '') {
  // Stays empty if ASSISTANT_URL is empty; a failed request then shows its error message instead.
  const withoutSignIn = ASSISTANT_URL && `${ASSISTANT_URL}?username=${encodeURIComponent(username)}`;
  try {
    const { data } = await api.post('ai-framework-handoff');
    const address = data?.redirectUrl || withoutSignIn;
    if (address) openLink(address);
  } catch (error) {
    if (withoutSignIn) openLink(withoutSignIn);
    else showMessage(userErrorMessage(error), 'error');
  }
}
