/*
 * Bundles the two Thai sections needed before the whole pack is there.
 */
import { error } from './error';
import { lineDetection } from './lineDetection';

/**
 * Importing from `./index` instead would pull in every section.
 */
export const startUp = { local: { error, lineDetection } };
