/*
 * Lets a developer send each notification template to the server and see the outcome, outside
 * production only. The screen draws one button per entry of NOTIFICATION_TEMPLATES; pressing it
 * posts that template with the signed-in user's name, and a success or an error ends up in a
 * message. The set of template keys in flight ties a request to its button, which stays disabled
 * with a spinner until the request ends.
 */
import { Redirect } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import '@/config/notification';
import envConfig from '@/config/env';
import { mediaUrl } from '@/config/platform';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { DevPage } from './DevPage';
import { NOTIFICATION_TEMPLATES, type Template } from './notificationTemplates';

const PICTURE = 'covers/amayadori.webp';

/**
 * In production the redirect replaces the sender, so its hooks and requests never run there.
 */
export const NotificationSender = () => (envConfig.production ? <Redirect href="/" /> : <Sender />);

function Sender() {
  const { i18n } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user) as { username?: string; name?: string } | null;
  // An empty username also falls through to name. With neither, the request carries "TestUser"
  // while the page shows "Guest".
  const name = user?.username || user?.name;
  // A set rather than a single key, because different templates can be in flight at the same time.
  const [sending, setSending] = useState<ReadonlySet<string>>(new Set());

  async function send({ key, data, isImportant, type, category }: Template) {
    // Copying gives React a new object to notice, and the updater form keeps overlapping sends
    // from overwriting each other's keys.
    setSending(keys => new Set(keys).add(key));
    try {
      // The template's data is spread last, so a userName in it wins over the name of the
      // signed-in user.
      const { data: answer } = await api.post('notifications', {
        templateKey: key,
        templateData: { userName: name || 'TestUser', ...data },
        data: { type: 'template_test', templateKey: key, link: 'notification/list' },
        richContent: { image: mediaUrl(PICTURE) },
        isImportant,
        type,
        category,
      });
      if (answer?.success === true) showMessage(`${key} notification sent successfully!`);
    } catch (error) {
      showMessage(`Failed to send ${key} notification: ${userErrorMessage(error)}`, 'error');
    }
    // Runs after success and failure alike, since the catch does not rethrow. It takes out only
    // this key, so other buttons keep their spinners.
    setSending(keys => new Set([...keys].filter(one => one !== key)));
  }
  return (
    <DevPage title="🌍 Template Notification System">
      <StyledText>
        Test the complete multilingual notification system, including purchase and general notifications. Each
        notification will be sent in the user's preferred language with proper templates.
      </StyledText>
      <StyledText size="label">Current Language: {i18n.language.toUpperCase()}</StyledText>
      <StyledText size="label">User: {name || 'Guest'}</StyledText>
      {NOTIFICATION_TEMPLATES.map(template => {
        const isSending = sending.has(template.key);
        return (
          <PressableElement
            key={template.key}
            label={`${template.label}, ${template.description}`}
            disabled={isSending}
            accessibilityState={{ busy: isSending }}
            onPress={() => send(template)}
            style={[styles.button, template.isImportant && styles.important, isSending && styles.sending]}
          >
            {isSending ? (
              <Spinner />
            ) : (
              <>
                <StyledText size="label">{`${template.isImportant ? '🔥' : '📢'} ${template.label}`}</StyledText>
                <StyledText size="note" style={styles.words}>
                  {template.description}
                </StyledText>
              </>
            )}
          </PressableElement>
        );
      })}
    </DevPage>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 64,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: '#1E6B3A',
  },
  important: { backgroundColor: '#A83A1E' },
  sending: { opacity: 0.6 },
  words: { color: 'white' },
});
