/** Older browsers know the state by their own name alone, and throw at the other. */
const STATE = CSS.supports('selector(:autofill)') ? ':autofill' : ':-webkit-autofill';

const hidden = document.createElement('style');
// The state comes and goes without an event: only the browser can keep the eye away in time.
hidden.textContent = `input[type=password]${STATE} ~ [role=switch] { display: none !important }`;
document.head.append(hidden);

/** Whether that is wanted. */
export const hideEyes = (isWanted: boolean): void => {
  hidden.disabled = !isWanted;
};

export const isAutofilled = (field: unknown, _added?: number): boolean =>
  field instanceof Element && field.matches(STATE);
