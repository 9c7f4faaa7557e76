import type { RegisterInfo } from '@/api/account';
import { recordsIn, textIn } from '@/core/http/read';

/** The server's description of the form, with the fields that follow from others. */
export interface RegisterFormSetup {
  data: RegisterInfo;
  /** The names of all fields, in the order in which they show. */
  registerField: string[];
  /** Those that must be filled. */
  requiredJson: string[];
  /** The registration terms are named under the form. */
  serviceTerms: boolean;
}

/** Nothing where the site names no fields. */
export function describeForm(data: RegisterInfo): RegisterFormSetup | undefined {
  const { isPhone } = data;
  const names = recordsIn(data.field).map(({ name }) => textIn(name));
  const requiredJson = recordsIn(data.requiredJson).map(textIn);
  if (!names.length) return undefined;
  /** Fields that the app adds, each right behind the one it belongs to. */
  const added: Partial<Record<string, string>> = {
    password: 'confirmPassword',
    paymentPassword: 'confirmPermissionPwd',
    '110': isPhone ? 'phoneCode' : undefined,
    securityIssues: 'answer',
  };
  const registerField = names.flatMap((name) => [name, added[name] ?? []].flat());
  const alsoRequired = ['paymentPassword', '110', 'securityIssues']
    .filter((name) => requiredJson.includes(name))
    .flatMap((name) => added[name] ?? []);
  return {
    data: { ...data, requiredJson },
    registerField,
    requiredJson: [...requiredJson, 'confirmPassword', ...alsoRequired],
    serviceTerms: registerField.includes('serviceTerms'),
  };
}
