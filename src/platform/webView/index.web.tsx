import type { PageViewProps } from './types';

export function PageView({ uri }: PageViewProps) {
  return <iframe src={uri} title="page" style={{ flex: 1, border: 0, width: '100%', height: '100%' }} />;
}
