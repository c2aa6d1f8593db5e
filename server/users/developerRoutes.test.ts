/*
 * Sends one template test notification through the real route and reads it back from the
 * recipient's own list. Afterwards a member who isn't a tester is refused.
 */
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * The title holds a placeholder and `$&`, which String.replace would expand in a replacement text.
 * Both must come out unchanged. The image lies on another host, so the saved notice must have no
 * richContent.
 */
const body = {
  templateKey: 'like-received',
  templateData: {
    userName: 'tess',
    username: 'JohnDoe',
    contentTitle: 'A {userName} $& story',
    contentType: 'storyline',
  },
  data: { type: 'template_test', link: 'notification/list' },
  richContent: { image: 'https://elsewhere.example/pixel.webp' },
  isImportant: false,
  type: 'social',
  category: 'like',
};

test('a tester can send themselves a test notification, and other users are refused', async () => {
  const token = await server.withGoogle('tess.arlow@example.com');
  expect((await server.call('notifications', { token, body })).body.data).toEqual({ success: true });
  const { notifications } = (await server.call('notifications', { token })).body.data;
  expect(notifications[0]).toMatchObject({ title: 'JohnDoe likes “A {userName} $& story”', isRead: false });
  expect(notifications[0].richContent).toBeUndefined();

  const member = await server.member('ada');
  expect((await server.call('notifications', { token: member.token, body })).status).toBe(403);
});
