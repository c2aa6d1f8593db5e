/** This legal text is part of the application, while all others come from the server. It exists only in English. */
export const GIFT_TERMS_CONTENT = `# Gifts Redemption Terms

These terms apply when you redeem a gift code or a gift ticket in the application. By redeeming a gift you accept them.

## Redeeming a gift

- A code can be redeemed once, by one account, until the date printed with it.
- You need a registered account. Guests can bind an e-mail address first and keep everything they have.
- What a code holds is added to your account at once. A ticket for a physical gift shows a QR code, which the staff of the event scan when they hand the gift over.

## Using a gift

- Credits from a gift can be spent like any others. They cannot be exchanged for money or moved to another account.
- A physical gift can be collected at the place and in the hours named with the event, while stocks last. If it has run out, you receive another gift of equal value.

## What is not allowed

- Selling codes, guessing them, or redeeming codes that were obtained by deceit.
- Using several accounts to redeem more gifts than an event allows.

Gifts redeemed in such a way are taken back, and the account may be closed.

## Help

If a code is refused and you think it should not be, write to us through the help centre and include the code.
`;
