export interface SignedHost {
  host: string;
  sig?: string;
}

/** A browser cannot choose the host of a request, so there is nothing to sign. */
export const HostSigner = {
  signature({ host }: { host: string }): SignedHost {
    return { host };
  },
};
