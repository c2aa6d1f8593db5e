/*
 * Exercises the sheet editor through a small stateful parent, so that each change flows back in as
 * props just as in a real form. The stat dialog is not rendered: the tests read its options from
 * the store and answer through its onClose callback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { store } from '@/redux/store';
import type { CharacterSheet, StatSchema } from '@/types/functions';
import { PersonaSheetEditor } from './PersonaSheetEditor';

const statSchema: StatSchema = [
  { name: 'Breath', type: 'number', defaultValue: '7' },
  { name: 'Cursed', type: 'boolean' },
];

/**
 * Mirrors the parent's latest sheet, so the tests can check the data itself and not just the
 * screen.
 */
let held: CharacterSheet;
function Form({ start, schema = statSchema }: { start: CharacterSheet; schema?: StatSchema }) {
  const [sheets, setSheets] = useState(start);
  held = sheets;
  return <PersonaSheetEditor statSchema={schema} sheets={sheets} onChange={setSheets} highlight />;
}
const press = (name: string) => fireEvent.press(screen.getByText(name));

// The sheet's lower-case "cursed" counts as the schema's "Cursed", so only Breath is offered. It
// arrives with its default of 7.
it('offers the story’s stats that are not in the sheet yet, and a custom stat', async () => {
  await render(<Form start={{ stats: [{ name: 'cursed', base: '' }], custom: 'Owes money.' }} />);
  press('Add stat');
  const { selection } = store.getState().app;
  expect(selection?.options?.map(({ title }) => title)).toEqual(['Breath', 'Custom stat']);
  selection?.onClose?.('schema:Breath');
  await screen.findByText('Breath');
  expect(held).toMatchObject({ stats: [{ name: 'cursed' }, { name: 'Breath', base: '7' }], custom: 'Owes money.' });

  // Both schema stats are now used, so a blank third stat is added without a dialog.
  press('Add stat');
  expect(store.getState().app.selection).toBeNull();
  expect(held.stats).toHaveLength(3);
});

// The letter in "1x2" is dropped, giving 12, and a cleared field stays empty rather than showing
// 0.
it('accepts only digits as a quantity, and lets the user remove a stat', async () => {
  await render(<Form start={{ stats: [{ name: 'Breath', base: '7' }], inventory: [{ name: 'Rope' }] }} />);
  fireEvent.changeText(screen.getByLabelText('Quantity'), '1x2');
  expect(held.inventory).toEqual([{ name: 'Rope', quantity: 12 }]);
  fireEvent.changeText(screen.getByLabelText('Quantity'), '');
  expect(screen.getByLabelText('Quantity').props.value).toBe('');
  fireEvent.press(screen.getByLabelText('Remove Breath'));
  expect(held.stats).toEqual([]);
});
