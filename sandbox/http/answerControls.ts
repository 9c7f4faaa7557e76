/*
 * Shows the control page on any method but POST, and on POST applies the fields and redirects back
 * to the page. The origin check comes before both, so a refused request changes nothing.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { controls } from '../pages/controls.ts';
import { happenings } from '../pages/happenings.ts';
import { sandboxPage } from '../pages/sandboxPage.ts';
import type { SiteState } from '../state/SiteState.ts';
import { isFromHere } from './loopback.ts';
import type { Sent } from './readFields.ts';
import { sendText } from './sendText.ts';

/** The page /sandbox, and what was pressed on it. Only this machine may use it. */
export function answerControls(
  request: IncomingMessage,
  response: ServerResponse,
  sent: Sent,
  state: SiteState,
  reset: () => void,
): void {
  if (!isFromHere(request)) {
    response.statusCode = 403;
    sendText(response, 'text/plain', 'Only from this machine');
    return;
  }
  if (request.method !== 'POST') {
    sendText(response, 'text/html', sandboxPage(state, String(sent.username ?? '')));
    return;
  }
  // Only a value exactly equal to a listed choice is written; a missing field leaves its control
  // alone. `find` gives the whole pair, so the empty language value still counts as chosen.
  for (const { name, choices, write } of controls) {
    const chosen = choices.find(([value]) => value === sent[name]);
    if (chosen) write(state, chosen[0]);
  }
  const happening = Object.hasOwn(happenings, String(sent.action)) && happenings[String(sent.action)];
  const member = state.members.named(String(sent.username));
  if (happening && member) happening.run(state, member);
  if (sent.approve) state.orders.approve(String(sent.approve));
  if (sent.refuse) state.orders.refuse(String(sent.refuse));
  // `member` was looked up before the reset, so the redirect can still name it.
  if (sent.action === 'reset') reset();
  // The page comes back with the same member chosen.
  response.writeHead(303, { Location: member ? `/sandbox?username=${member.username}` : '/sandbox' }).end();
}
