import { isUploaded } from './isUploaded';

/**
 * What a page in a frame may do. None may take the place of the app: a member could not tell a look-alike from it.
 * Without an origin of its own a page reaches neither the app nor what the app keeps.
 */
export const TEXT_RIGHTS =
  'allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-downloads';

/** A page of a server has its own cookies and storage. */
export const PAGE_RIGHTS = `${TEXT_RIGHTS} allow-same-origin allow-pointer-lock allow-orientation-lock allow-presentation allow-storage-access-by-user-activation`;

/**
 * What the page at an address may do. Where it leads on to an uploaded file, only the header that the gateway sends with
 * all of them can take the rights back.
 */
export const rightsAt = (address: string) => (isUploaded(address) ? TEXT_RIGHTS : PAGE_RIGHTS);
