import type { LineParams, ProtocolStep } from './types';

/** What the entries of a list are probed with, step by step: first for IP addresses, then for domain names. */
export const PROTOCOLS: Record<LineParams['type'], [ip: ProtocolStep, domain: ProtocolStep][]> = {
  1: [
    ['8787', '8989'],
    ['http', 'https'],
    ['8989', '8787'],
    ['https', 'http'],
  ],
  0: [
    ['http', 'http'],
    ['https', 'https'],
  ],
};

const PORTS: Record<ProtocolStep, Required<Pick<LineParams, 'port' | 'httpPort' | 'httpType'>>> = {
  http: { port: 80, httpPort: 80, httpType: 'http' },
  8787: { port: 8787, httpPort: 8787, httpType: 'http' },
  https: { port: 443, httpPort: 80, httpType: 'https' },
  8989: { port: 8989, httpPort: 8787, httpType: 'https' },
};

/** The step that an entry is probed with. */
export function stepOf(line: Pick<LineParams, 'ip' | 'protocol' | 'domainProtocols'>): ProtocolStep {
  return /^\d{1,3}(\.\d{1,3}){3}$/.test(line.ip) ? line.protocol : line.domainProtocols;
}

export function portsOf(line: LineParams) {
  return PORTS[stepOf(line)];
}

export function probeAddress(scheme: string, entry: string, port?: number): string {
  return `${scheme}://${entry}${port ? `:${port}` : ''}/__checkDo`;
}

/** The usual ports of a scheme stay unwritten, as servers expect it. */
export function probeAddressAt(step: ProtocolStep, entry: string): string {
  const { port, httpType } = PORTS[step];
  return probeAddress(httpType, entry, step === httpType ? undefined : port);
}
