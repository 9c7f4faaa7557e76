import { useSyncExternalStore } from 'react';
import { createStep } from '@/core/createStep';
import { onLoginChange } from '../infoSettings';
import { Toast } from '../infoWidgetKit/Toast';
import { asMember } from '../signIn';

type Id = number | string;

interface Options<Answer> {
  send: (id: Id, isFollowed: boolean) => Promise<Answer | undefined>;
  /** What the server says of whether the member follows somebody; nothing where it can't be had. */
  ask: (id: Id) => Promise<boolean | undefined>;
  accepts: (answer: Answer) => boolean;
  /** What the member reads once it is done. */
  done: (isFollowed: boolean) => string;
}

const DONE = { kind: 'done' } as const;

/**
 * Whom the member follows, of one kind. What they have changed themselves is known at once in every place that shows
 * it, whatever the lists there were told when they loaded.
 */
export function createFollows<Answer extends { code?: string; message?: string }>({
  send,
  ask,
  accepts,
  done,
}: Options<Answer>) {
  let changed = new Map<string, boolean>();
  /** Those about whom no answer came. What was asked for may be done, and the server refuses to do it twice. */
  const unsure = new Set<string>();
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
    changed = new Map();
    unsure.clear();
    tell();
  });
  const note = (id: Id, isFollowed: boolean) => {
    unsure.delete(String(id));
    changed.set(String(id), isFollowed);
    tell();
  };
  async function readAfresh(id: Id): Promise<boolean | undefined> {
    const own = changed;
    const isFollowed = await ask(id);
    // By now it may be somebody else who looks.
    if (isFollowed === undefined || own !== changed) return undefined;
    note(id, isFollowed);
    return isFollowed;
  }

  return {
    /** Whether the member follows somebody; `served` is what their record says. */
    useFollowed: (id: Id | undefined, served = false): boolean =>
      useSyncExternalStore(watch, () => changed.get(String(id)) ?? served),
    /** Follows, or stops to; `onDone` runs once the server has agreed. A visitor is asked to sign in. */
    set: (id: Id, isFollowed: boolean, onDone?: () => void): void =>
      asMember(async () => {
        const key = String(id);
        const call = async () => {
          if (unsure.has(key) && (await readAfresh(id)) === isFollowed) return DONE;
          unsure.add(key);
          const answer = await send(id, isFollowed);
          if (answer) unsure.delete(key);
          return answer;
        };
        const isDone = await step(call, {
          accepts: (answer) => answer === DONE || accepts(answer as Answer),
        });
        if (!isDone) {
          if (unsure.has(key)) void readAfresh(id);
          return;
        }
        note(id, isFollowed);
        Toast.close(() => Toast.success(done(isFollowed), 2));
        onDone?.();
      }),
  };
}
