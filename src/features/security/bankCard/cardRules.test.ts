/*
 * Pins down which complaint a bank card draws for each currency, and what request a valid card
 * turns into. A valid base card is overlaid with a few changed fields, so each row fails, if at
 * all, on the field it names. The judging runs with the default order of rules, the one for the
 * security centre. One further test puts a time limit on the e-mail pattern.
 */
import { complaint } from '@testing/complaint';
import { type CardForm, verificationBankCard } from './cardRules';

/**
 * CNY has no extra fields, so this card passes as it stands and the empty codes draw no complaint.
 */
const card: CardForm = {
  currency: 'CNY',
  realName: '林',
  bankType: 'whale_bank',
  other_bank: '',
  bankCode: '',
  bankNo: '6222',
  depositBank: '',
  IFSCCode: '',
  UPICode: '',
};
const JPY = { currency: 'JPY', bankCode: '001' };
const INR = { currency: 'INR', IFSCCode: 'WHAL0001234' };
const COP = { currency: 'COP', idType: 'CC', idCard: '1234567890', email: 'li.hai@mail.whale-bay.co' };

it.each<[Partial<CardForm>, string | undefined]>([
  [{}, undefined],
  [{ realName: '' }, 'realNameIsCharacters'],
  [{ bankType: '' }, 'pleaseSelectBank'],
  [{ bankType: 'other_bank2' }, 'pleaseInputBank'],
  [{ bankNo: '' }, 'pleaseYourBankCard'],
  [JPY, undefined],
  [{ ...JPY, bankCode: '' }, 'pleaseInputBankCode'],
  [{ ...JPY, bankCode: '01' }, 'bankCodeLimit'],
  [{ ...JPY, bankCode: '01a' }, 'bankCodeLimit'],
  [INR, undefined],
  [{ ...INR, IFSCCode: '' }, 'IFSCCannotEmpty'],
  [{ ...INR, IFSCCode: 'WHAL00012345' }, 'IFSCLimit'],
  [{ ...INR, UPICode: 'li.hai-1@whale' }, undefined],
  [{ ...INR, UPICode: '@whale' }, 'UPICodeLimit'],
  [{ ...INR, UPICode: 'li@' }, 'UPICodeLimit'],
  [{ ...INR, UPICode: 'li.@whale' }, 'UPICodeLimit'],
  [{ ...INR, UPICode: 'li\\hai' }, 'UPICodeLimit'],
  [{ ...INR, UPICode: `${'l'.repeat(45)}@whale` }, 'UPICodeLimit'],
  [COP, undefined],
  [{ ...COP, idCard: '123456789', idMessage: '证件号不正确' }, '证件号不正确'],
  [{ ...COP, idType: 'CE', idCard: 'AB12345' }, undefined],
  [{ ...COP, idCard: 'known', isIdKnown: true }, undefined],
  [{ ...COP, email: 'li@whale' }, 'pleaseInputYourEmail'],
])('judges a card with %j by %s', (changes, message) => {
  expect(complaint(() => verificationBankCard({ ...card, ...changes }))).toBe(message);
});

it('judges an e-mail address of any form at once', () => {
  // The domain has no dot and ends in "!", so the pattern can't match and must give up quickly
  // instead of trying ever more ways to split the letters.
  const email = `li@${'a'.repeat(28)}!`;
  // The best of several runs: a busy machine breaks in on some.
  const times = Array.from({ length: 5 }, () => {
    const started = Date.now();
    complaint(() => verificationBankCard({ ...card, ...COP, email }));
    return Date.now() - started;
  });
  expect(Math.min(...times)).toBeLessThan(200);
});

it('sends a typed bank name, the bank code before the number and papers only where they are asked for', () => {
  // Bank code "001" and number "6222" are joined to "0016222".
  const other = { ...card, ...JPY, bankType: 'other_bank', other_bank: '渔村银行' };
  expect(verificationBankCard(other)).toEqual({
    'result.bankcardMasterName': '林',
    'result.bankName': '渔村银行',
    'result.bankcardNumber': '0016222',
    'result.bankDeposit': '',
    'result.ifscCode': '',
    'result.upiCode': '',
  });
  expect(verificationBankCard({ ...card, ...COP })).toMatchObject({ 'result.idCard': '1234567890' });
});
