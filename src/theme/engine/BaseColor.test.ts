/*
 * Fixes how theme builders share and copy their records. Starting from another builder copies its
 * keys, while getColors hands out the live record, so the tests take their own snapshots where
 * they compare before and after.
 */
import type { ThemeRecord } from '../Theme';
import { BaseColor } from './BaseColor';
import { commonColors } from './commonColors';

test('a theme made from another leaves it alone, and an earlier look at a record shows later changes', () => {
  const first = BaseColor.theme('dark');
  const seen = first.getColors();
  const second = BaseColor.theme(first).extends({ COLOR_2: '#000001' });
  // Runs after second was made, so it shows that the copy was taken at that moment: second keeps
  // the common COLOR_3.
  first.extends({ COLOR_3: '#000002' });
  expect(first.getColors().COLOR_2).toBe(commonColors.COLOR_2);
  expect(second.getColors()).toMatchObject({ COLOR_2: '#000001', COLOR_3: commonColors.COLOR_3 });
  expect(seen.COLOR_3).toBe('#000002');
});

test('building and expanding never writes into the shared palette or a given record', () => {
  // A copy is needed, since comparing commonColors with itself would pass even after a write.
  const palette = { ...commonColors };
  const given: ThemeRecord = { COLOR_5: '#123456' };
  BaseColor.theme('light').extends({ COLOR_0: '#000001' }).get();
  BaseColor.theme(given).extends({ COLOR_5: '#000001' });
  expect(commonColors).toEqual(palette);
  expect(given).toEqual({ COLOR_5: '#123456' });
});

test('later steps win, see what earlier ones left, and may empty a key', () => {
  const theme = BaseColor.theme('dark')
    .extends({ COLOR_8: '#000001' })
    .extends((current) => ({ INBOX_DETAIL_BORDER: current.COLOR_8 }))
    .extends({ COLOR_8: undefined });
  // The function step read COLOR_8 when it ran, so emptying that key later leaves the border at
  // #000001.
  expect(theme.getColors()).toMatchObject({ INBOX_DETAIL_BORDER: '#000001', COLOR_8: undefined });
  // Object.assign copies a key whose value is undefined, so the key stays present but empty.
  expect('COLOR_8' in theme.getColors()).toBe(true);
});

// The list is wrapped twice because test.each spreads each row into arguments.
test.each([[undefined], [null], [7], ['text'], [['#ffffff']], [() => undefined]])(
  'extending by %p changes nothing',
  (addition) => {
    const theme = BaseColor.theme('dark');
    const before = { ...theme.getColors() };
    expect(theme.extends(addition as ThemeRecord)).toBe(theme);
    expect(theme.getColors()).toEqual(before);
  },
);

test('what a theme can start from', () => {
  expect(BaseColor.theme('light').getColors()).toMatchObject({ DARKCOLOR: false, COLOR_5: '#333333' });
  expect(BaseColor.theme('dark').getColors()).toMatchObject({ DARKCOLOR: true, COLOR_G: '#16191d' });
  // An unknown name is no error: it gives the common palette without a light or dark layer.
  expect(BaseColor.theme('other').getColors()).toEqual(commonColors);
  expect(BaseColor.theme().getColors()).toEqual({});
  expect(new BaseColor().checkV5Color()).toBe(false);
});
