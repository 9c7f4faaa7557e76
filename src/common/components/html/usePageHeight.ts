import { useEffect, useState } from 'react';
import { appEvents } from '@/core/events';

const DELAY = 500;
/** Below a text, so that nothing of its last line is cut off. */
const MARGIN = 20;

/** How high a text in the HTML view is, and what to call when it has measured itself; 0 until then. */
export function usePageHeight(section: number): [height: number, measured: (height: number) => void] {
  const [height, setHeight] = useState(0);
  useEffect(
    () =>
      appEvents.on('h_section', (event) => {
        const given = event.aHeight[`height${event.section}`];
        if (given !== undefined) setHeight(given);
      }),
    [],
  );
  const measured = (bodyHeight: number) => {
    setTimeout(() => {
      appEvents.emit('updateHeight', { height: bodyHeight + MARGIN, key: section });
      setHeight(bodyHeight + MARGIN);
    }, DELAY);
  };
  return [height, measured];
}
