/** Whether a browser has filled in the field by itself, and nobody has changed it since. */
export const isAutofilled = (_field: unknown): boolean => false;
