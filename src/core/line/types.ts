import type { NativeSiteConfig } from '@/platform/siteConfig';

/** How an entry of a line list is reached; a number is a port of its own. */
export type ProtocolStep = '8787' | 'http' | '8989' | 'https';

/** A server line as the checker found and keeps it. */
export interface LineParams {
  /** The entry that answered: an IP address, or a domain name. */
  ip: string;
  /** All entries of the list it came from. */
  queue: string[];
  /** The site's domain, sent as the host of every request to the line. */
  domain: string;
  host: string;
  protocol: ProtocolStep;
  domainProtocols: ProtocolStep;
  isLastProtocol: boolean;
  final: boolean;
  /** "1" for a line from a line list, "0" for a local or retried one. */
  type: '0' | '1';
  port?: number;
  /** The plain-http port of the same line. */
  httpPort?: number;
  httpType?: 'http' | 'https';
}

/** The server line in use and what the shell told about the site, in one record. */
export interface CurrentLine extends NativeSiteConfig {
  currentIP: string;
  currentPort: string;
  currentHost: string;
  /** Base address on the line: scheme, IP, port and a closing "/". */
  currentPreUrl: string;
  currentHttpType: string;
  currentHostUrl?: string;
  currentHostQueue?: string[];
}

/** Where to look for a line, in the order in which the fields are tried. */
export interface LineProbePlan {
  /** A line to probe first; empty when there is none. */
  result: Partial<LineParams>;
  /** Lines that the build brings along; they take the place of the list hosts. */
  localLines?: LocalLines | null;
  /** HTTPDNS queries for the address of a list host. */
  aliDns: string[];
  /** Where the list hosts keep their lists, query included. */
  backupDomain: string[];
}

export interface LocalLines {
  httpDns?: { ip: string; account: string; host: string }[];
  defDomain?: string[];
  domain?: string;
}

export interface FoundLine<Params = LineParams> {
  result: unknown;
  params: Params;
  error: 0;
}

/** 2: no list of lines could be had; 4: there was a list, but none of its lines answered. */
interface NoLine {
  status: false;
  error: 2 | 4;
}

/** false has nothing to report, not even why. */
export type LineResult<Params = LineParams> = FoundLine<Params> | NoLine | false;
