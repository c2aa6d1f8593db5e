/*
 * Checks the amounts, offers and links that balanceInfo derives from a response. All cases share
 * one user, whose balances come in two number formats, and two editions that differ only in having
 * free models.
 */
import { balanceInfo } from './balanceInfo';

/**
 * Free credits are 2 - 0.5 = 1.5 and paid ones 1.25, so 2.75 base units or 275 credits in all.
 * These are expected where the response names no balance.
 */
const user = { freeBalance: 2, reservedFreeBalance: 0.5, paidBalance: { $numberDecimal: '1.25' } };
const vesk = { earn: {}, freeModels: false };
const nuvo = { earn: {}, freeModels: true };
const ask = (data: object | undefined, edition = vesk, chatId?: string) => balanceInfo({ data, chatId }, user, edition);

// An available value of null counts as 0, but a missing one falls back to the user's balance.
it.each([
  [
    { estimated: 0.125, available: 0.129 },
    { required: 13, available: 12 },
  ],
  [
    { estimated: 0.07, available: 0.29 },
    { required: 7, available: 29 },
  ], // 0.07 * 100 is slightly more than 7 because of floating-point errors, but must not be rounded up to 8.
  [
    { estimated: 1, available: -2 },
    { required: 100, available: 0 },
  ],
  [
    { estimated: 1, available: null },
    { required: 100, available: 0 },
  ],
  [{ estimated: 1 }, { required: 100, available: 275 }],
  [
    { estimated: 1, balanceType: 'paid' },
    { required: 100, available: 125 },
  ],
  [{ estimated: 0 }, null],
  [{ estimated: 'much' }, null],
  [{ estimated: 1, dailyFreeLimitHit: true }, null],
  [undefined, null],
])('shows the required and available credits for %j', (data, requirement) => {
  expect(ask(data).requirement).toEqual(requirement);
});

it('offers to buy credits, earn them or switch the model, depending on the response', () => {
  const offers = (data?: object, edition = vesk) => {
    const { offersTopUp, offersEarning, modelSwitch } = ask(data, edition, 'c1');
    // Refused offers are filtered out, so each comparison also proves that no other button is
    // offered.
    return [offersTopUp && 'buy', offersEarning && 'earn', modelSwitch && 'switch'].filter(Boolean);
  };
  expect(offers()).toEqual(['buy', 'earn']);
  expect(offers({ balanceType: 'paid' })).toEqual(['buy']);
  expect(offers({ changeModel: true })).toEqual(['buy', 'earn', 'switch']);
  expect(offers({ changeModel: true, dailyFreeLimitHit: true })).toEqual(['switch']);
  // Only the boolean true allows a switch, not the text.
  expect(offers({ changeModel: 'true' })).toEqual(['buy', 'earn']);
  // Without a chat id there is no chat whose model could be changed.
  expect(ask({ changeModel: true }).modelSwitch).toBeNull();
});

it('links to the free models in an edition that has them', () => {
  const data = { changeModel: true, balanceType: 'auto' };
  const free = '/chats/c1/llms?type=free';
  expect(ask(data, nuvo, 'c1').modelSwitch).toEqual({ label: 'balanceInfo.changeToFree', route: free });
  // At the daily limit the label no longer promises free models, but the link keeps its filter.
  expect(ask({ ...data, dailyFreeLimitHit: true }, nuvo, 'c1').modelSwitch).toEqual({
    label: 'balanceInfo.changeModel',
    route: free,
  });
  expect(ask(data, vesk, 'c1').modelSwitch).toEqual({ label: 'balanceInfo.changeModel', route: '/chats/c1/llms' });
});
