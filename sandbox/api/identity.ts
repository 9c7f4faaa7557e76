/*
 * Answers the requests by which a member sets a real name, binds a phone and binds accounts for
 * payouts. Each handler tests its input step by step, answers '1' with a message at the first test
 * that fails, and writes to the member only after the last one, so a refusal leaves the member as
 * it was. Payout accounts share bindAccount, whose reader returns either the record to store or
 * the text of a complaint.
 */
import type { BoundBankCard } from '../../src/api/types.ts';
import { addressOf, banksFor, currencies, ID_PATTERNS } from '../content/currencies.ts';
import type { Member } from '../state/Members.ts';
import { isSamePhone, ownerOf, phoneFrom } from './phones.ts';
import { isRealName } from './rules.ts';
import { type ApiTable, type Call, forFullMembers, ok, refused, tell } from './types.ts';

type MemberCall = Call & { member: Member };

const EMAIL = /^[^@\s]+@[^@\s]+\.[^@\s]+$/;

function setRealName(call: MemberCall) {
  const { member, fields } = call;
  const name = fields.realName?.trim() ?? '';
  // A name can be set once. bindAccount sets it too, so a member who bound an account first finds
  // it taken here.
  if (member.realName)
    return refused(
      '1',
      tell(call, '真实姓名已设置，如需修改请联系客服', 'Your name is set: ask our service'),
    );
  if (!isRealName(name))
    return refused('1', tell(call, '真实姓名为2-50个字符', 'Real names have 2 to 50 characters'));
  member.realName = name;
  return ok({});
}

function bindPhone(call: MemberCall) {
  const { member, fields, state } = call;
  const phone = phoneFrom(fields.phoneAreaCode, fields['search.contactValue']);
  if (!phone) return refused('1', tell(call, '手机号码格式不正确', 'This is no phone number'));
  // A member with a phone must name the old number. It is read with the area code of the bound
  // phone, so only the number itself is taken from the request.
  if (member.phone && !isSamePhone(member.phone, phoneFrom(member.phone.areaCode, fields.oldPhone))) {
    return refused('1', tell(call, '旧手机号码不正确', 'This is not the phone bound so far'));
  }
  if (ownerOf(phone, call))
    return refused('1', tell(call, '该手机号已被绑定', 'This phone is in use already'));
  if (state.settings.textMessages && !state.messages.accept(phone, fields.code)) {
    return refused('1', tell(call, '短信验证码错误或已过期', 'The code is wrong or too old'));
  }
  member.phone = phone;
  return ok({});
}

/** What is wrong with a bank card for the site's currency, or the card. */
function readCard(call: MemberCall): string | BoundBankCard {
  const { fields, state } = call;
  const { currency, bankBranch } = state.settings;
  // The form sends its fields as "result.<name>". A missing one becomes '', so the tests below
  // always work on strings.
  const field = (name: string) => fields[`result.${name}`]?.trim() ?? '';
  const number = field('bankcardNumber');
  // The bank must be on the list for VND only; for other currencies any name that is not empty
  // will do.
  const isListed = banksFor(currency).some(({ value }) => value === field('bankName'));
  if (!field('bankName') || (currency === 'VND' && !isListed))
    return tell(call, '请选择银行', 'Choose a bank');
  if (!/^\d{8,24}$/.test(number))
    return tell(call, '银行卡号为8-24位数字', 'Card numbers have 8 to 24 digits');
  if (currency === 'INR' && !/^[A-Za-z0-9]{1,11}$/.test(field('ifscCode'))) {
    return tell(call, 'IFSC Code 不正确', 'This is no IFSC code');
  }
  // An idType without a pattern yields undefined, and the negation turns that into a refusal too.
  if (currency === 'COP' && !ID_PATTERNS[field('idType')]?.test(field('idCard'))) {
    return tell(call, '证件号码不正确', 'This is no number of such a document');
  }
  if (currency === 'COP' && !EMAIL.test(field('email')))
    return tell(call, '邮箱格式不正确', 'This is no e-mail address');
  // For JPY the first three digits are split off: 0051234567 gives bankId 005 and bankAccount
  // 1234567. Elsewhere bankId stays empty and the account is the whole number.
  const [bankId, bankAccount] = currency === 'JPY' ? [number.slice(0, 3), number.slice(3)] : ['', number];
  return {
    bankName: field('bankName'),
    bankcardNumber: number,
    bankId,
    bankAccount,
    bankDeposit: bankBranch ? field('bankDeposit') : '',
    ifscCode: field('ifscCode'),
    upiCode: field('upiCode'),
    idType: field('idType'),
    idCard: field('idCard'),
    email: field('email'),
  };
}

function readAddress(call: MemberCall, code: string): string | BoundBankCard {
  const { fields, state } = call;
  // The code may come straight from the request, so it must be among the ways of the site's
  // currency before its address rules are looked up.
  const way = currencies[state.settings.currency].ways.includes(code) ? addressOf(code) : undefined;
  if (!way) return tell(call, '暂不支持该提款方式', 'We do not pay out this way');
  const bankcardNumber = fields['result.bankcardNumber']?.trim() ?? '';
  const digiccyProtocol = fields['result.protocol'] ?? '';
  if (!new RegExp(way.pattern).test(bankcardNumber)) return tell(call, ...way.wrong);
  // True when both sides agree: T with TRC20, or neither. An address in T sent with ERC20 compares
  // true with false and fails. It matters only for ways that list protocols.
  const isOfAddress = bankcardNumber.startsWith('T') === (digiccyProtocol === 'TRC20');
  if (way.protocols && !(way.protocols.includes(digiccyProtocol) && isOfAddress)) {
    return tell(call, '地址与协议不符', 'The address does not belong to this protocol');
  }
  return { bankName: code, bankcardNumber, digiccyProtocol };
}

/** Binds an account that money is paid out to. It must be the member's own, and stays. */
function bindAccount(call: MemberCall, code: string, read: (call: MemberCall) => string | BoundBankCard) {
  const { member, fields, state } = call;
  const { payoutAccounts } = member;
  // One account per code; with singlePayoutAccount, one account in all, whatever its code.
  if (payoutAccounts.has(code) || (state.settings.singlePayoutAccount && payoutAccounts.size)) {
    return refused(
      '1',
      tell(call, '已绑定提款账户，如需更换请联系客服', 'Bound already: ask our service to change it'),
    );
  }
  const realName = fields['result.bankcardMasterName']?.trim() || member.realName;
  // A name already set must be matched exactly. Without one, the name sent has to pass isRealName,
  // as it becomes the member's own below.
  if (member.realName ? realName !== member.realName : !isRealName(realName)) {
    return refused('1', tell(call, '开户姓名须与真实姓名一致', 'The account must be in your own name'));
  }
  const account = read(call);
  if (typeof account === 'string') return refused('1', account);
  // Numbers are compared within the same code only. The caller cannot match here, since a member
  // with an account under this code was refused above.
  const isSame = (other: Member) => other.payoutAccounts.get(code)?.bankcardNumber === account.bankcardNumber;
  if (state.members.find(isSame)) {
    return refused('1', tell(call, '该账户已被其他会员绑定', 'Another member uses this account'));
  }
  // For a member without a name this sets it for good: setRealName refuses from now on.
  member.realName = realName;
  payoutAccounts.set(code, { ...account, realName });
  return ok({});
}

/** Who the member is: name, phone, and the accounts elsewhere. */
export const identity: ApiTable = {
  '/mobile-api/v5/mineOrigin/setRealName.html': forFullMembers(setRealName),
  '/mobile-api/v5/mineOrigin/updateUserPhone.html': forFullMembers(bindPhone),
  '/mobile-api/v5/userInfoOrigin/submitBankCard.html': forFullMembers((call) =>
    bindAccount(call, 'bank', readCard),
  ),
  '/mobile-api/v5/userInfoOrigin/submitBtc.html': forFullMembers((call) => {
    const code = call.fields['result.bankName'] || 'BTC';
    return bindAccount(call, code, () => readAddress(call, code));
  }),
};
