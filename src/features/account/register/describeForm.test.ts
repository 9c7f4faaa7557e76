/*
 * Checks which fields and which requirements `describeForm` derives from the server's answer, and
 * that incomplete or oddly typed answers do no harm to it.
 */
import { describeForm } from './describeForm';

const site = (names: string[], requiredJson: string[], isPhone: boolean) =>
  describeForm({ field: names.map((name, id) => ({ id, name })), requiredJson, isPhone });

// `confirmPassword` is needed in each row, even where no password is shown. In the second row
// `securityIssues` is required without being shown, so `answer` is needed but not shown either.
// Without `isPhone`, '110' brings no `phoneCode`.
it.each([
  {
    names: ['username', 'password', '110', 'securityIssues'],
    required: ['username', 'password'],
    isPhone: true,
    shown: ['username', 'password', 'confirmPassword', '110', 'phoneCode', 'securityIssues', 'answer'],
    needed: ['username', 'password', 'confirmPassword'],
  },
  {
    names: ['110', 'paymentPassword', 'serviceTerms'],
    required: ['securityIssues', '110', 'paymentPassword'],
    isPhone: true,
    shown: ['110', 'phoneCode', 'paymentPassword', 'confirmPermissionPwd', 'serviceTerms'],
    needed: [
      'securityIssues',
      '110',
      'paymentPassword',
      'confirmPassword',
      'confirmPermissionPwd',
      'phoneCode',
      'answer',
    ],
  },
  { names: ['110'], required: ['110'], isPhone: false, shown: ['110'], needed: ['110', 'confirmPassword'] },
])('adds what follows from $names', ({ names, required, isPhone, shown, needed }) => {
  // The server's own list must stay as it came inside `data`, because that one is sent back with
  // the registration.
  expect(site(names, required, isPhone)).toMatchObject({
    registerField: shown,
    requiredJson: needed,
    data: { requiredJson: required },
  });
});

it('is no form without fields, and reads their names also where they come as numbers', () => {
  // An object where a list belongs counts as empty, and the numeric name 110 becomes the text
  // '110'.
  const answers = [{}, { field: {}, requiredJson: {} }, { field: [{ id: 1, name: 110 }] }] as never[];
  expect(answers.map((answer) => describeForm(answer)?.registerField)).toEqual([
    undefined,
    undefined,
    ['110'],
  ]);
});
