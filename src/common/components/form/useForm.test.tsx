/*
 * Tests the form's state without drawing a row: fields go in as hook props, and what the form
 * returns is read after each change. One table serves most tests, and handing over another by
 * `rerender` shows that the state outlives a change of fields.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { FormField } from './formFields';
import { useForm } from './useForm';

const areaCodes = [
  { phoneAreaCode: '+86', name: 'China', code: 'cn' },
  { phoneAreaCode: '+84', name: 'Vietnam', code: 'vn' },
];

/**
 * `other` depends on the cleaned value of `card`, and `code` stays hidden until a captcha is
 * called for.
 */
const table = [
  { name: 'phone', kind: 'phone', title: '', areaCodes },
  { name: 'card', title: '', noSpaces: true },
  { name: 'other', title: '', isShown: ({ card }) => card === '12' },
  { name: 'code', kind: 'captcha', title: '', path: '/code?', isWaiting: true },
] satisfies FormField[];

async function open(fields: readonly FormField[] = table) {
  const { result, rerender } = await renderHook((now: readonly FormField[]) => useForm(now), {
    initialProps: fields,
  });
  const names = () => result.current.fields.map(({ name }) => name);
  // `form` is a function because the hook returns a new object with each drawing; one kept from
  // before would show old values.
  return { form: () => result.current, names, rerender };
}

it('keeps of what is typed or pasted only what belongs into a field', async () => {
  const { form, names } = await open();
  // Both changes fall into one drawing; neither is lost, since each builds on the state before it.
  await act(() => {
    form().set('phone', '+86 138-0013 8000');
    form().set('card', ' 1\t2 ');
  });
  expect(form().values).toMatchObject({ phone: '8613800138000', card: '12' });
  expect(names()).toEqual(['phone', 'card', 'other']);
});

it('takes the first area code until another is chosen, also when the codes come late', async () => {
  const { form, rerender } = await open([]);
  expect(form().areaCode).toBe('');
  await rerender(table);
  expect(form().areaCode).toBe('+86');
  await act(() => form().setAreaCode('+84'));
  expect(form().areaCode).toBe('+84');
});

it('shows a captcha that waits from the address given, and loads the next from its own', async () => {
  const { form, names } = await open();
  expect(form().captchaUri).toBeUndefined();
  await act(() => form().showCaptcha('/asked-for?1'));
  expect(names()).toContain('code');
  expect(form().captchaUri).toBe('/asked-for?1');
  // Drops the address given, so that the field's path and a time stamp take over; the captcha
  // stays called.
  await act(() => form().refreshCaptcha());
  expect(form().captchaUri).toMatch(/^\/code\?\d+$/);
  await act(() => form().clear());
  expect(names()).not.toContain('code');
});

it('puts a value that the site knows in the place of what was typed', async () => {
  const { form, rerender } = await open();
  await act(() => form().set('phone', '139'));
  await rerender([{ name: 'phone', kind: 'phone', title: '', fixed: '138****8000' }]);
  expect(form().values.phone).toBe('138****8000');
});
