import type { Area } from '../Area';

export const transactionRecord: Area<'transactionRecord'> = {};
