import { success } from '@/common/components/modal/success';

const SHOWN = 1500;

/** Says in a box of its own that something has worked. The box goes by itself. */
export function tellBriefly(text: string): void {
  setTimeout(success(text), SHOWN);
}
