import type { RegisterInfo } from '@/api/account';

/** The server's description of the form, with the fields that follow from others. */
export interface RegisterFormSetup {
  /** As it came. */
  data: RegisterInfo;
  /** The names of all fields, in the order in which they show. */
  registerField: string[];
  /** Those that must be filled. */
  requiredJson: string[];
  /** The registration terms are named under the form. */
  serviceTerms: boolean;
}

export function describeForm(data: RegisterInfo): RegisterFormSetup {
  const { field, requiredJson, isPhone } = data;
  /** Fields that the app adds, each right behind the one it belongs to. */
  const added: Partial<Record<string, string>> = {
    password: 'confirmPassword',
    paymentPassword: 'confirmPermissionPwd',
    '110': isPhone ? 'phoneCode' : undefined,
    securityIssues: 'answer',
  };
  const registerField = field.flatMap(({ name }) => [name, added[name] ?? []].flat());
  const alsoRequired = ['paymentPassword', '110', 'securityIssues']
    .filter((name) => requiredJson.includes(name))
    .flatMap((name) => added[name] ?? []);
  return {
    data,
    registerField,
    requiredJson: [...requiredJson, 'confirmPassword', ...alsoRequired],
    serviceTerms: registerField.includes('serviceTerms'),
  };
}
