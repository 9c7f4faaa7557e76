export interface LineAddress {
  currentIP: string;
  currentPort: string | number;
  /** Base address on the line: scheme, IP, port and a closing "/". */
  currentPreUrl: string;
}
