import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { codeAtHand, fetchCode } from './fetchCode';

interface Part<Props> {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Stands in until the code has come. */
  waiting: ReactNode;
  Failed?: ComponentType<{ onRetry: () => void }>;
}

/**
 * A component whose code loads when it is first shown. Code that can't be had is a fault of the place that shows the
 * component, and is asked for again the next time: React's own `lazy` never does that. With `Failed`, that stands there
 * instead and can ask at once.
 */
export function lazyView<Props extends object>(
  load: Part<Props>['load'],
  waiting: ReactNode = null,
  Failed?: Part<Props>['Failed'],
): ComponentType<Props> {
  const part: Part<Props> = { load, waiting, Failed };
  return (props) => <PartView part={part} props={props} />;
}

function PartView<Props extends object>({ part, props }: { part: Part<Props>; props: Props }) {
  const [, drawAgain] = useState(false);
  const [failure, setFailure] = useState<{ reason: unknown }>();
  const View = codeAtHand(part.load)?.default;
  useEffect(() => {
    if (View || failure) return;
    fetchCode(part.load).then(
      () => drawAgain(true),
      (reason) => setFailure({ reason }),
    );
  }, [part, View, failure]);
  if (failure && part.Failed) return <part.Failed onRetry={() => setFailure(undefined)} />;
  if (failure) throw failure.reason;
  return View ? <View {...props} /> : part.waiting;
}
