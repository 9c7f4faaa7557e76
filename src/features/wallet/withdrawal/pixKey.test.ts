/*
 * Checks what a Pix payment is addressed to, or which message the member gets instead. Every case
 * lays its changes over one valid phone entry, so a case names just what sets it apart.
 */
import { AppToast } from '@/core/overlay/AppToast';
import { pixAccountOf } from './pixKey';

/**
 * The pattern "(" can't be compiled; the error counts as a fit, so the key "x" goes through.
 */
const rules = {
  pixPattern: [
    { code: 'CPF', pattern: '^\\d{11}$', i18n: 'eleven digits' },
    { code: 'PHONE', pattern: '^\\d{10,11}$', i18n: 'a number' },
    { code: 'ODD', pattern: '(' },
  ],
};
const typed = { withdrawName: '林海', pixType: 'PHONE', key: '11987654321', areaCode: '+55' };
const bound = { bankName: 'EVP', bankcardNumber: 'a-b-c', realName: '林海风' };

it.each([
  ['a phone number behind its area code', {}, undefined, ['林海', 'PHONE', '+55-11987654321']],
  ['another key as typed', { pixType: 'CPF', key: '12345678901' }, undefined, ['林海', 'CPF', '12345678901']],
  ['a bound key as stored', {}, bound, ['林海风', 'EVP', 'a-b-c']],
  ['a key whose pattern nobody can read', { pixType: 'ODD', key: 'x' }, undefined, ['林海', 'ODD', 'x']],
  ['no key that its pattern refuses', { pixType: 'CPF', key: '12' }, undefined, 'eleven digits'],
  [
    'no key without a name',
    { withdrawName: ' ' },
    undefined,
    'view.local.deposit.bindBank.formList.enterRealName',
  ],
])('gives %s', (_what, changes, account, expected) => {
  const said = jest.spyOn(AppToast, 'error').mockReturnValue();
  // Spying again on a method hands back the spy already in place, with its calls. Cleared,
  // calls[0] is this case's own message.
  said.mockClear();
  const found = pixAccountOf({ ...typed, ...changes }, rules, account);
  expect(found ? Object.values(found) : said.mock.calls[0]?.[0]).toEqual(expected);
});
