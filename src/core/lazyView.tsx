import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { fetchCode } from './fetchCode';

interface Part<Props> {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Stands in until the code has come. */
  waiting: ReactNode;
  View?: ComponentType<Props>;
}

/**
 * A component whose code loads when it is first shown. Code that can't be had is a fault of the place that shows the
 * component, and is asked for again the next time: React's own `lazy` never does that.
 */
export function lazyView<Props extends object>(
  load: Part<Props>['load'],
  waiting: ReactNode = null,
): ComponentType<Props> {
  const part: Part<Props> = { load, waiting };
  return (props) => <PartView part={part} props={props} />;
}

function PartView<Props extends object>({ part, props }: { part: Part<Props>; props: Props }) {
  const [, drawAgain] = useState(false);
  const [failure, setFailure] = useState<{ reason: unknown }>();
  useEffect(() => {
    if (part.View) return;
    fetchCode(part.load).then(
      (file) => {
        part.View = file.default;
        drawAgain(true);
      },
      (reason) => setFailure({ reason }),
    );
  }, [part]);
  if (failure) throw failure.reason;
  return part.View ? <part.View {...props} /> : part.waiting;
}
