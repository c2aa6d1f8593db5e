import { tmpdir } from 'node:os';
import { openStore } from '../collections';
import { askedBy } from '../kit/asker';
import { createRoom } from './room';

const MB = 1024 * 1024;

it('lets one person add so much in a day, and nobody else go without', async () => {
  const store = openStore(null);
  const room = createRoom({ store, files: { root: tmpdir() } });
  const film = (who: string) => room.forBytes(who, 100 * MB);
  for (let films = 0; films < 100; films++) await film('ada');
  await expect(
    film('ada')
      .then(() => film('ada'))
      .then(() => film('ada')),
  ).rejects.toMatchObject({ status: 429 });
  await film('bo');

  const write = (text: string) => store.documents.add({ uid: 'u', data: { text } });
  const note = askedBy('ada', () => write('n'.repeat(MB)));
  askedBy('ada', () => store.database.onGrow(1022.5 * MB));
  expect(() => askedBy('ada', () => write('n'.repeat(MB)))).toThrow(expect.objectContaining({ status: 429 }));
  expect(() => askedBy('bo', () => write('n'.repeat(MB)))).not.toThrow();
  // Guests are soon others.
  const guests = Array.from({ length: 5 }, (_, n) => () => {
    askedBy(`guest ${n}`, () => store.database.onGrow(900 * MB), 'school');
    return room.forBytes(`guest ${n}`, 9000 * MB, 'school');
  });
  for (const guest of guests.slice(1)) await guest();
  expect(guests[0]).toThrow(expect.objectContaining({ status: 429 }));
  await expect(room.forBytes('guest 9', 9000 * MB, 'school')).rejects.toMatchObject({ status: 429 });
  // What is there may still be changed.
  const shorter = askedBy('ada', () => store.documents.change(note._id, { data: { text: 'm' } }));
  expect(shorter.data).toEqual({ text: 'm' });
});
