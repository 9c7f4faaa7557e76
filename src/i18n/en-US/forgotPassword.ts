import type { Area } from '../Area';

export const forgotPassword: Area<'forgotPassword'> = {};
