import { describeForm } from './describeForm';

const site = (names: string[], requiredJson: string[], isPhone: boolean) =>
  describeForm({ field: names.map((name, id) => ({ id, name })), requiredJson, isPhone });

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
  const { registerField, requiredJson, data } = site(names, required, isPhone);
  expect(registerField).toEqual(shown);
  expect(requiredJson).toEqual(needed);
  expect(data.requiredJson).toEqual(required);
});
