/*
 * Covers a site that insists on the bound card but sends null for it: the fields must stay open to
 * the payer.
 */
import { payerFields } from './payerFields';

it('leaves the fields to a payer whose card the site wants and doesn’t know', () => {
  const fields = payerFields({
    depositChannelItem: { code: 'company', channelAccountType: '1' },
    depositMethodData: { forceBankcard: true, payerBankcard: null as never },
    depositMethodItem: { depositFieldJsons: [{ formInputName: 'result.payerName' }] },
  });
  expect(fields).toMatchObject([{ name: 'result.payerName' }]);
  // `boundPayer` turns the null into an empty object, so no field finds a known value.
  expect(fields[0]).not.toHaveProperty('fixed');
});
