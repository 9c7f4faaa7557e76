/*
 * Checks that a birthday limit comes out as the same local day however the site writes it, even
 * where `Date` cannot read slashes.
 */
import { registerFields } from './registerFields';

const SystemDate = Date;

/** As the phones' script engine reads texts. */
class PhoneDate extends SystemDate {
  /**
   * Any text with a slash becomes an invalid date; numbers and dashed texts pass through.
   */
  constructor(...given: [string]) {
    super(...(String(given[0]).includes('/') ? ([Number.NaN] as never) : given));
  }
}
// Later tests need the real `Date` back.
afterEach(() => {
  globalThis.Date = SystemDate;
});

it.each(['2006/12/23', '2006-12-23', '2006/12/23 08:30:00', new Date(2006, 11, 23).getTime()])(
  'limits the birthday as the site says: %s',
  (maxDate) => {
    globalThis.Date = PhoneDate as unknown as DateConstructor;
    const setup = { registerField: ['birthday'], requiredJson: [], data: { params: { maxDate } } };
    const [field] = registerFields(setup as never, jest.fn());
    expect(String(field?.kind === 'date' && field.maxDate)).toBe(String(new SystemDate(2006, 11, 23)));
  },
);
