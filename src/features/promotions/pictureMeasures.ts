import type { ActivityMessage } from '@/api/types';

/** Height over width of each picture that has shown, so that it takes its place at once the next time. */
const measures = new Map<string, number>();

export const pictureOf = ({ photo, horizontalPhoto }: ActivityMessage): string =>
  photo || horizontalPhoto || '';

export function measured(picture: string, { width, height }: { width: number; height: number }): void {
  if (width > 0 && height > 0) measures.set(picture, height / width);
}

/** A record that a list has kept for the promotion's page knows the measure by itself. */
type Kept = ActivityMessage & { getStyle?: { hwScale?: number } };

export function measureOf(promotion: Kept): { hwScale: number } | undefined {
  const hwScale = measures.get(pictureOf(promotion)) ?? promotion.getStyle?.hwScale;
  return hwScale ? { hwScale } : undefined;
}
