/** A name shortened to so many letters. */
export const cut = (name: string | undefined, length: number): string =>
  name && name.length > length ? `${name.slice(0, length)}...` : (name ?? '');
