/*
 * Checks the guards around a member's account: security and login password, bank card, coin
 * address and phone. Each test signs in a new Visitor and sends both wrong and right input, to
 * show that the wrong one is refused and what it costs. Where a code is needed, it comes from the
 * picture or from the messages in the sandbox state.
 */
import { testSite, Visitor } from '../testing.ts';

const site = testSite();

/**
 * Without arguments the visitor signs in as demo88; the tests that need an account without a card
 * pass newbie1.
 */
async function signedIn(username?: string, password?: string) {
  const visitor = new Visitor(site.sandbox);
  await visitor.signIn(username, password);
  return visitor;
}

const mine = (call: string) => `/mobile-api/v5/mineOrigin/${call}`;

test('wrong security passwords are counted, ask for a code and then lock', async () => {
  const member = await signedIn();
  const change = async (originPwd: string, code = '') =>
    member.ask(mine('updateSafePassword'), {
      realName: '林海风',
      originPwd,
      pwd1: '123456',
      pwd2: '123456',
      code,
    });
  expect(await change('000000')).toMatchObject({
    code: '1312',
    data: { remindTimes: 4, isOpenCaptcha: false },
  });
  // The second wrong password leaves three tries and turns on the picture code for the tries that
  // follow.
  expect(await change('000000')).toMatchObject({
    code: '1312',
    data: { remindTimes: 3, isOpenCaptcha: true },
  });
  // The right password without the picture code is refused, but uses up no try: the next wrong one
  // brings the count from 3 to 2.
  expect((await change('888888')).code).toBe('1312');
  for (const left of [2, 1]) {
    // A new code is read for each try, as a code serves once.
    expect((await change('000000', await member.readCode('securityPwd'))).data.remindTimes).toBe(left);
  }
  expect((await change('000000', await member.readCode('securityPwd'))).code).toBe('1');
  // The fifth wrong password has locked the change, so even the right one with a right code is
  // refused.
  expect((await change('888888', await member.readCode('securityPwd'))).code).toBe('1');
});

test('the login password changes behind the old one and the code of a picture', async () => {
  const member = await signedIn();
  const change = async (password: string, code: string) =>
    member.ask(mine('updateLoginPassword'), { realName: '林海风', password, newPassword: 'fresh&123', code });
  const code = await member.readCode('code');
  expect(await change('wrong', code)).toMatchObject({ code: '1011', data: { remindTimes: 4 } });
  // The code went with the wrong password before, so the right password needs a new one.
  expect((await change('demo8888', code)).code).toBe('1330');
  expect((await change('demo8888', await member.readCode('code'))).code).toBe('0');
  expect((await member.signIn('demo88', 'fresh&123')).success).toBe(true);
});

const BIND_CARD = '/mobile-api/v5/userInfoOrigin/submitBankCard';
/**
 * A card that is complete for some currencies; the rows below replace or add fields.
 */
const card = (fields: Record<string, string>) => ({
  'result.bankcardMasterName': '李小鲸',
  'result.bankName': 'tide_bank',
  'result.bankcardNumber': '6230001112223334',
  ...fields,
});

// Each row has the currency, fields that must be refused, fields that must be accepted, and what
// the profile then shows. INR is refused with nothing changed because its extra code is missing.
// The JPY number 0011234567 comes back in two parts, 001 as the bank and 1234567 as the masked
// account 12****4567.
test.each([
  ['CNY', { 'result.bankcardNumber': '12' }, {}, { bankcardNumber: '6230****3334' }],
  [
    'JPY',
    { 'result.bankcardNumber': '1' },
    { 'result.bankcardNumber': '0011234567' },
    { bankId: '001', bankAccount: '12****4567' },
  ],
  ['INR', {}, { 'result.ifscCode': 'WHAL0001234' }, { ifscCode: 'WHAL0001234' }],
  [
    'COP',
    { 'result.idType': 'CC', 'result.idCard': '123' },
    { 'result.idType': 'CE', 'result.idCard': 'AB12345', 'result.email': 'a@b.example' },
    { idCard: 'AB12345' },
  ],
] as const)(
  'a bank card for %s is checked, bound once and shown in part',
  async (currency, wrong, right, shown) => {
    // The currency decides which fields a card needs, so it is set before the card is sent.
    site.sandbox.state.settings.currency = currency;
    const member = await signedIn('newbie1', 'newbie111');
    expect((await member.ask(BIND_CARD, card(wrong))).code).toBe('1');
    expect((await member.ask(BIND_CARD, card(right))).code).toBe('0');
    // The same valid card again must fail, since one is bound already.
    expect((await member.ask(BIND_CARD, card(right))).code).toBe('1');
    const { data } = await member.ask('/mobile-api/v5/userInfoOrigin/getUserInfo');
    expect(data.user).toMatchObject({ hasBank: true, realName: '李小鲸' });
    expect(data.bankCards.find(({ code }: { code: string }) => code === 'bank').bankCardInfo).toMatchObject(
      shown,
    );
  },
);

// The address is a T with 33 nines, 34 characters in the form of TRC20. ERC20 addresses begin with
// 0x, so the same text must fail there.
test('a coin address must fit its protocol, a phone its code and the old number', async () => {
  const member = await signedIn();
  const bind = (protocol: string) =>
    member.ask('/mobile-api/v5/userInfoOrigin/submitBtc', {
      'result.bankName': 'USDT',
      'result.bankcardMasterName': '林海风',
      'result.bankcardNumber': `T${'9'.repeat(33)}`,
      'result.protocol': protocol,
    });
  expect((await bind('ERC20')).code).toBe('1');
  expect((await bind('TRC20')).code).toBe('0');

  const phone = { phone: '13900002222', phoneAreaCode: '+86' };
  await member.ask('/mobile-api/v5/origin/sendPhoneCode', phone);
  const code = site.sandbox.state.messages.sent[0]?.code ?? '';
  const change = (oldPhone: string) =>
    member.ask(mine('updateUserPhone'), {
      'search.contactValue': phone.phone,
      phoneAreaCode: '+86',
      oldPhone,
      code,
    });
  // A wrong old number is refused without spending the code, as the next line succeeds with the
  // same one.
  expect((await change('13800000000')).code).toBe('1');
  expect((await change('13800138088')).code).toBe('0');
});
