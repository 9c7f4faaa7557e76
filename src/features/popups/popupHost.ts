import { navigationRef } from '@/core/navigation/navigation';
import { overlayHost } from '@/core/overlay/overlayHost';
import { nextPopup, type PopupName } from './popupRules';

/*
 * Whatever pops up over the lobby asks here for its turn; `popupRules` has the order. A component asks with the
 * hook and draws its dialog, an AppModal, for as long as it has the turn:
 *
 *   const isShown = usePopup('loginNews', news.length > 0);
 *   return isShown ? <AnnounceModal onClose={() => setNews([])} /> : null;
 *
 * Other code asks with `popupHost.want`. The turn can be lost and come back: to end a pop-up, want it no more.
 */

interface Wish {
  name: PopupName;
  onTurn: (hasTurn: boolean) => void;
}

/** A lobby's pop-ups are wanted one after the other as answers come in: the first one waits for the others. */
const GATHERING = 600;

let wishes: readonly Wish[] = [];
let shown: Wish | undefined;
let gathering: ReturnType<typeof setTimeout> | undefined;
let holds = 0;

const scene = () => ({
  route: navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined,
  // A dialog that the member has yet to answer. Toasts and tips need no answer.
  isBusy:
    gathering !== undefined || holds > 0 || overlayHost.entries().some(({ level }) => level === 'dialog'),
  isLocked: overlayHost.isLocked(),
});

function gather(): void {
  clearTimeout(gathering);
  gathering = setTimeout(() => {
    gathering = undefined;
    settle();
  }, GATHERING);
}

function settle(): void {
  const last = shown;
  shown = nextPopup(wishes, last, scene());
  if (shown === last) return;
  const next = shown;
  if (last && wishes.includes(last)) last.onTurn(false);
  if (next && next === shown) next.onTurn(true);
}

// A dialog has gone, or another page has come to the front.
overlayHost.subscribe(settle);
navigationRef.addListener('state', settle);

export const popupHost = {
  /** Tells the listener whenever its pop-up gets the turn or loses it. The result takes the wish back. */
  want(name: PopupName, onTurn: Wish['onTurn']): () => void {
    const wish = { name, onTurn };
    if (!wishes.length) gather();
    wishes = [...wishes, wish];
    settle();
    return () => {
      wishes = wishes.filter((other) => other !== wish);
      settle();
    };
  },
  /** The member looks at something in the lobby: what comes by itself waits until the result is called. */
  hold(): () => void {
    holds += 1;
    return () => {
      holds -= 1;
      settle();
    };
  },
};
