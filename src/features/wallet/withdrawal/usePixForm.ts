import type { BankCardEntry, BoundBankCard } from '@/api/types';
import { type Form, useForm } from '@/common/components/form/useForm';
import { useAppSelector } from '@/store/hooks';
import { FIRST_KIND, keyField, type PixAccount, pixAccountOf, pixFields } from './pixKey';

interface PixForm {
  /** Without fields while the member is paid in another way. */
  form: Form;
  /** Where Pix is to pay to, or nothing once the member has been told what is amiss. */
  read: () => PixAccount | undefined;
  /** What is typed goes; kind of key and area code stay. */
  reset: () => void;
}

/** The fields for a Pix key, which is bound by paying to it. */
export function usePixForm(entry: BankCardEntry | undefined, account: BoundBankCard | undefined): PixForm {
  const areaCodes = useAppSelector(({ config }) => config.areaCodes);
  const fields = entry?.code === 'pix' ? pixFields(entry, account, areaCodes) : [];
  const form = useForm(fields, { pixType: FIRST_KIND });
  const { withdrawName = '', pixType = '' } = form.values;
  return {
    form: {
      ...form,
      set(name, text) {
        form.set(name, text);
        if (name === 'pixType') form.clear(keyField(text));
      },
    },
    read: () => {
      const key = form.values[keyField(pixType)] ?? '';
      return pixAccountOf({ withdrawName, pixType, key, areaCode: form.areaCode }, entry ?? {}, account);
    },
    reset: () => form.clear(...fields.map(({ name }) => name).filter((name) => name !== 'pixType')),
  };
}
