import { tmpdir } from 'node:os';
import { openStore } from '../collections';
import { askedBy } from '../kit/asker';
import { createRoom } from './room';

const MB = 1024 * 1024;

it('lets one person add so much in a day, and nobody else go without', async () => {
  const store = openStore(null);
  const room = createRoom({ store, files: { root: tmpdir() } });
  const film = (who: string) => room.forUpload(who, 100 * MB, async () => 'kept');
  const upload = async () => {
    for (let films = 0; ; films++) if ((await film('ada').catch(error => error.status)) !== 'kept') return films;
  };
  expect(await upload()).toBeGreaterThan(100);
  await expect(film('ada')).rejects.toMatchObject({ status: 429 });
  expect(await film('bo')).toBe('kept');

  const write = (who: string) => askedBy(who, () => store.reports.add({ text: 'n'.repeat(3.9 * MB) } as never));
  const note = write('ada');
  expect(() => {
    for (let notes = 0; notes < 100; notes++) store.reports.remove(write('ada')._id);
  }).toThrow(expect.objectContaining({ status: 429 }));
  expect(() => write('bo')).not.toThrow();
  // What they have may still be changed.
  expect(() => askedBy('ada', () => store.reports.change(note._id, { text: '' } as never))).not.toThrow();
});
