import { useSyncExternalStore } from 'react';
import { createStep } from '@/core/createStep';
import { onLoginChange } from '../infoSettings';
import { Toast } from '../infoWidgetKit/Toast';
import { asMember } from '../signIn';

type Id = number | string;

interface Options<Answer> {
  send: (id: Id, isFollowed: boolean) => Promise<Answer | undefined>;
  accepts: (answer: Answer) => boolean;
  /** What the member reads once it is done. */
  done: (isFollowed: boolean) => string;
}

/**
 * Whom the member follows, of one kind. What they have changed themselves is known at once in every place that shows
 * it, whatever the lists there were told when they loaded.
 */
export function createFollows<Answer extends { code?: string; message?: string }>({
  send,
  accepts,
  done,
}: Options<Answer>) {
  const changed = new Map<string, boolean>();
  const watchers = new Set<() => void>();
  const step = createStep(undefined, Toast);
  const tell = () => {
    for (const watcher of watchers) watcher();
  };
  const watch = (watcher: () => void) => {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  };
  onLoginChange(() => {
    changed.clear();
    tell();
  });

  return {
    /** Whether the member follows somebody; `served` is what their record says. */
    useFollowed: (id: Id | undefined, served = false): boolean =>
      useSyncExternalStore(watch, () => changed.get(String(id)) ?? served),
    /** Follows, or stops to; `onDone` runs once the server has agreed. A visitor is asked to sign in. */
    set: (id: Id, isFollowed: boolean, onDone?: () => void): void =>
      asMember(async () => {
        if (!(await step(() => send(id, isFollowed), { accepts }))) return;
        changed.set(String(id), isFollowed);
        tell();
        Toast.close(() => Toast.success(done(isFollowed), 2));
        onDone?.();
      }),
  };
}
