import { PageView } from '.';
import type { GameViewProps } from './types';

/** A browser turns its pages as it likes. */
export function GameView({ ref, url, onProgress }: GameViewProps) {
  return <PageView ref={ref} uri={url} onProgress={onProgress} asBrowser />;
}
